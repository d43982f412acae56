#ifdef ATLAS
uniform sampler2DArray picture;
#else
uniform sampler2D picture;
#endif

noperspective in vec2 uv;
flat in float page;
noperspective in vec4 tint;
noperspective in vec3 flash;
out vec4 result;

void main() {
#ifdef ATLAS
    vec4 texel = texture(picture, vec3(uv, page));
#else
    vec4 texel = texture(picture, uv);
#endif
    result = texel * tint + vec4(flash * texel.a, 0);
}
