// Nine texels of a Gaussian along one axis, read two at a time.
uniform sampler2D picture;
uniform vec2 stride;

in vec2 uv;
out vec4 result;

vec4 pair(float offset) {
    return texture(picture, uv + stride * offset) + texture(picture, uv - stride * offset);
}

void main() {
    result = texture(picture, uv) * 0.18 + pair(1.45) * 0.28 + pair(3.38) * 0.13;
}
