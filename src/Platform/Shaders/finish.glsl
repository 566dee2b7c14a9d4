// The finished picture on its way to the window.
uniform vec4 texel;             // size of a pixel
uniform vec4 tint;              // colour, brightness
uniform vec4 tone;              // contrast, saturation, vignette
uniform vec4 lens;              // blur, bloom, fringes

// vertex
out vec2 at;

void main()
{
    at = vec2(gl_VertexID == 1 ? 2 : 0, gl_VertexID == 2 ? 2 : 0);
    gl_Position = vec4(at * 2.0 - 1.0, 0, 1);
}

// fragment
uniform sampler2D picture;
in vec2 at;
out vec4 result;

#ifdef LENS
// Smaller copies of the picture stand in for wide blurs; four looks at each hide their pixels.
vec3 soft(float level)
{
    vec2 step = texel.xy * exp2(level) * 0.5;
    vec2 other = vec2(step.x, -step.y);
    return 0.25 * (textureLod(picture, at + step, level).rgb + textureLod(picture, at - step, level).rgb
        + textureLod(picture, at + other, level).rgb + textureLod(picture, at - other, level).rgb);
}
#endif

void main()
{
    vec3 color = texture(picture, at).rgb;
#ifdef LENS
    if (lens.x > 0.0)
        color = soft(log2(1.0 + lens.x));
    if (lens.z > 0.0)
    {
        vec2 away = (at - 0.5) * (0.012 * lens.z);
        color.r = texture(picture, at - away).r;
        color.b = texture(picture, at + away).b;
    }
    if (lens.y > 0.0)
        color += lens.y * (max(soft(3.0) - 0.72, 0.0) + max(soft(5.0) - 0.72, 0.0));
#endif
#ifdef TONE
    color = (color * tint.rgb * tint.a - 0.5) * tone.x + 0.5;
    color = mix(vec3(dot(color, vec3(0.3, 0.59, 0.11))), color, tone.y);
    vec2 corner = at - 0.5;
    color *= 1.0 - tone.z * 0.7 * smoothstep(0.1, 0.7, dot(corner, corner) * 1.4);
#endif
    result = vec4(color, 1);
}
