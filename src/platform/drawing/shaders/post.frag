uniform sampler2D picture;
uniform sampler2D soft;
uniform float bloom;
uniform float defocus;
uniform vec3 balance;
uniform float saturation;
uniform float vignette;
uniform float grain;
uniform float seed;

in vec2 uv;
out vec4 result;

#ifdef WARPED
uniform vec4 rings[4]; // Centre and radius, in world units from the bottom left of the view.
uniform vec4 waves[4]; // Width and strength.
uniform int ringCount;
uniform vec2 viewSize;
uniform float lens;
uniform float aberration;
uniform vec2 smear;

vec2 warp(vec2 point) {
    vec2 outward = point - 0.5;
    // Scaled so that no pixel is fetched from beyond the picture.
    point = 0.5 + outward * (1.0 + lens * 0.9 * (dot(outward, outward) - (lens > 0.0 ? 0.5 : 0.0)));
    for (int i = 0; i < ringCount; i++) {
        vec2 away = point * viewSize - rings[i].xy;
        float reach = max(length(away), 0.001);
        float crest = smoothstep(0.0, 1.0, 1.0 - abs(reach - rings[i].z) / waves[i].x);
        point -= away / reach * crest * waves[i].y / viewSize;
    }
    return point;
}

// Red leans on the first tap and blue on the last, so three taps give both the fringes and the smear.
vec3 fetch(vec2 point) {
    vec2 outward = point - 0.5;
    vec2 fringe = outward * dot(outward, outward) * aberration * 0.008;
    // The hero, who travels with the camera, stays sharp. Taps that vary by pixel blend, and leave no triple image.
    float dither = fract(52.98 * fract(dot(gl_FragCoord.xy, vec2(0.0671, 0.00584))));
    vec2 reach = smear * smoothstep(0.07, 0.4, dot(outward, outward)) * mix(0.3, 1.0, dither);
    vec3 first = texture(picture, point + fringe + reach).rgb;
    vec3 middle = texture(picture, point).rgb;
    vec3 last = texture(picture, point - fringe - reach).rgb;
    float smeared = dot(reach, reach) / (dot(reach, reach) + dot(fringe, fringe) + 1e-12);
    return mix(vec3(first.r, middle.g, last.b), (first + middle + last) / 3.0, smeared);
}
#else
vec2 warp(vec2 point) {
    return point;
}

vec3 fetch(vec2 point) {
    return texelFetch(picture, ivec2(gl_FragCoord.xy), 0).rgb;
}
#endif

void main() {
    vec2 point = warp(uv);
    vec3 blurred = texture(soft, point).rgb;
    vec3 color = mix(fetch(point), blurred, defocus);
    color += blurred * bloom * (1.0 - color);
    color += (color - dot(color, vec3(0.3, 0.59, 0.11))) * saturation;

    vec2 outward = uv - 0.5;
    color *= balance * (1.0 - vignette * smoothstep(0.1, 0.55, dot(outward, outward)));

    // Grain can stay on for minutes, so it is faint, has no pattern and spares the dark.
    vec2 speck = fract((gl_FragCoord.xy + seed * 5.588) * vec2(0.3719, 0.6143));
    float noise = fract(dot(speck, speck.yx + 31.7) * (speck.x + 17.3) * 7.0);
    result = vec4(color * (1.0 + (noise - 0.5) * grain * 0.12), 1);
}
