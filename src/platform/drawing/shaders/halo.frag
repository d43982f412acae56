// A disc that fades smoothly from its centre to nothing at its rim.
noperspective in vec2 uv;
noperspective in vec4 tint;
out vec4 result;

void main() {
    vec2 outward = uv * 2.0 - 1.0;
    float inside = max(0.0, 1.0 - dot(outward, outward));
    result = tint * (inside * inside);
}
