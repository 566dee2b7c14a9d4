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

vec3 pixel(vec2 place)
{
    return textureLod(picture, place, 0.0).rgb;
}

#ifdef SMOOTH
float lightness(vec2 place)
{
    return dot(pixel(place), vec3(0.3, 0.59, 0.11));
}

// A slanting edge is drawn as a row of steps. From where this pixel lies on its step follows how much of it the other side of the
// edge would cover; so much is taken from the neighbour there.
vec3 smoothed()
{
    vec2 x = vec2(texel.x, 0), y = vec2(0, texel.y);
    float here = lightness(at), left = lightness(at - x), right = lightness(at + x), below = lightness(at - y), above = lightness(at + y);
    float most = max(here, max(max(left, right), max(below, above)));
    float least = min(here, min(min(left, right), min(below, above)));
    if (most - least < max(0.04, most * 0.12))
        return pixel(at);

    float leftBelow = lightness(at - x - y), rightBelow = lightness(at + x - y);
    float leftAbove = lightness(at - x + y), rightAbove = lightness(at + x + y);
    float acrossRows = abs(leftBelow + leftAbove - 2.0 * left) + 2.0 * abs(below + above - 2.0 * here)
        + abs(rightBelow + rightAbove - 2.0 * right);
    float acrossColumns = abs(leftBelow + rightBelow - 2.0 * below) + 2.0 * abs(left + right - 2.0 * here)
        + abs(leftAbove + rightAbove - 2.0 * above);
    bool isLevel = acrossRows >= acrossColumns;
    float one = isLevel ? below : left, other = isLevel ? above : right;
    vec2 across = isLevel ? y : x, along = isLevel ? x : y;
    if (abs(one - here) > abs(other - here))
    {
        across = -across;
        other = one;
    }

    // Both ends of the step, looked for on the line between the two rows, where their mean changes.
    vec2 line = at + across * 0.5;
    float mean = (here + other) * 0.5, enough = abs(other - here) * 0.25;
    float back = 0.0, ahead = 0.0, backMean = 0.0, aheadMean = 0.0;
    for (float far = 1.0; far < 16.0 && abs(backMean) < enough; far += far < 5.0 ? 1.0 : 2.0)
    {
        back = far;
        backMean = lightness(line - along * back) - mean;
    }
    for (float far = 1.0; far < 16.0 && abs(aheadMean) < enough; far += far < 5.0 ? 1.0 : 2.0)
    {
        ahead = far;
        aheadMean = lightness(line + along * ahead) - mean;
    }
    float endMean = back < ahead ? backMean : aheadMean;
    float part = (endMean < 0.0) == (here < mean) ? 0.0 : 0.5 - min(back, ahead) / (back + ahead);

    // Single bright or dark pixels belong to things thinner than a pixel.
    float around = (2.0 * (left + right + below + above) + leftBelow + rightBelow + leftAbove + rightAbove) / 12.0;
    float lonely = smoothstep(0.0, 1.0, abs(around - here) / (most - least));
    return pixel(at + across * max(part, lonely * lonely * 0.6));
}
#endif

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
#ifdef SMOOTH
    vec3 color = smoothed();
#else
    vec3 color = pixel(at);
#endif
#ifdef LENS
    // A slight blur lies over the sharp picture: by itself it would show the steps of its edges.
    if (lens.x > 0.0)
        color = mix(color, soft(log2(1.0 + lens.x)), min(1.0, lens.x));
    if (lens.z > 0.0)
    {
        vec2 away = (at - 0.5) * (0.012 * lens.z);
        // Only what changes on the way: smoothed edges stay so.
        vec4 here = texture(picture, at);
        color.r += texture(picture, at - away).r - here.r;
        color.b += texture(picture, at + away).b - here.b;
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
