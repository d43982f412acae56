layout(location = 0) in vec2 position;
layout(location = 1) in vec3 cornerTexel;
layout(location = 2) in vec4 cornerTint;
layout(location = 3) in vec3 cornerFlash;

noperspective out vec2 uv;
flat out float page;
noperspective out vec4 tint;
noperspective out vec3 flash;

void main() {
    uv = cornerTexel.xy;
    page = cornerTexel.z;
    tint = cornerTint;
    flash = cornerFlash;
    gl_Position = vec4(position, 0, 1);
}
