// Makes the small copy that is blurred: of everything, or of the highlights alone.
uniform sampler2D picture;
uniform vec2 texel;
uniform float highlightsOnly;

in vec2 uv;
out vec4 result;

void main() {
    vec2 reach = texel * 0.25;
    vec2 across = vec2(reach.x, -reach.y);
    vec3 color = 0.25 * (texture(picture, uv + reach).rgb + texture(picture, uv - reach).rgb
        + texture(picture, uv + across).rgb + texture(picture, uv - across).rgb);
    float highlight = smoothstep(0.72, 1.0, max(color.r, max(color.g, color.b)));
    result = vec4(color * mix(1.0, highlight, highlightsOnly), 1);
}
