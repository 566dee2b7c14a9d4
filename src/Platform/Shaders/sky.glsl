// Behind everything: the sky from the horizon to the zenith, the sun, and clouds that drift.
uniform mat4 fromPicture;
uniform vec4 sunDirection;
uniform vec4 sunlight;
uniform vec4 zenith;
uniform vec4 horizon;
uniform vec4 haze;
uniform vec4 air;               // exposure, clouds, drift

// vertex
out vec3 sight;

void main()
{
    vec2 corner = vec2(gl_VertexID == 1 ? 3 : -1, gl_VertexID == 2 ? 3 : -1);
    gl_Position = vec4(corner, 1, 1);
    sight = (fromPicture * vec4(corner, 1, 1)).xyz;
}

// fragment
uniform sampler2D clouds;
in vec3 sight;
out vec4 result;

void main()
{
    vec3 to = normalize(sight);
    float height = max(to.y, 0.0);
    vec3 color = mix(horizon.rgb, zenith.rgb, sqrt(height) * 0.95);
    // Just over the horizon the sky is the haze into which the streets fade.
    color = mix(haze.rgb, color, min(1.0, height * 9.0));
    float towardsSun = max(0.0, dot(to, sunDirection.xyz));
    float glare = towardsSun * towardsSun;
    glare *= glare;
    glare *= glare;
    color += sunlight.rgb * (glare * 0.10);
#ifdef FINE
    color += sunlight.rgb * smoothstep(0.9993, 0.9997, towardsSun);
#endif
    if (air.y > 0.0 && to.y > 0.03)
    {
        vec2 at = to.xz / (to.y + 0.15) * 0.12 + air.z;
        float here = texture(clouds, at).a;
        float edge = 0.75 - air.y * 0.75;
        float cover = smoothstep(edge, edge + 0.2, here) * min(1.0, (to.y - 0.03) * 6.0);
#ifdef FINE
        // The side that the sun reaches shines; the thick middle of a heap stays a little grey from below.
        float lit = clamp(1.25 - texture(clouds, at + sunDirection.xz * 0.015).a * 0.9, 0.0, 1.0);
#else
        float lit = 0.7;
#endif
        color = mix(color, mix(vec3(0.78, 0.85, 0.93), vec3(1.0, 0.995, 0.98), lit), cover * 0.92);
    }
    result = vec4(color * air.x, 1);
}
