// Behind everything: the sky from the horizon to the zenith, the sun, and clouds that drift. Colours change so slowly that corners of
// a grid over the picture are enough for all but the finest quality: pixels only look up the clouds.
uniform mat4 fromPicture;
uniform vec4 sunDirection;
uniform vec4 sunlight;
uniform vec4 skylight;
uniform vec4 zenith;
uniform vec4 horizon;
uniform vec4 haze;
uniform vec4 air;               // exposure, clouds, drift, stars
uniform vec4 grid;              // columns, rows

vec3 clearSky(vec3 to)
{
    float height = max(to.y, 0.0);
    vec3 color = mix(horizon.rgb, zenith.rgb, sqrt(height) * 0.95);
    // Just over the horizon the sky is the haze into which the streets fade.
    color = mix(haze.rgb, color, min(1.0, height * 9.0));
    float glare = max(0.0, dot(to, sunDirection.xyz));
    glare *= glare;
    glare *= glare;
    glare *= glare;
    return color + sunlight.rgb * (glare * 0.10);
}

vec2 cloudPlace(vec3 to)
{
    return to.xz / (max(to.y, 0.0) + 0.15) * 0.12 + air.z;
}

// They end before the horizon.
float cloudShare(vec3 to)
{
    return air.y > 0.0 ? clamp((to.y - 0.03) * 6.0, 0.0, 1.0) * 0.92 : 0.0;
}

// White at noon, and as dim and warm as the light at dusk.
vec3 cloudColor(float lit)
{
    vec3 daylight = sqrt(min(sunlight.rgb + skylight.rgb, 1.0));
    return mix(horizon.rgb * 0.8, mix(vec3(0.78, 0.85, 0.93), vec3(1.0, 0.995, 0.98), lit) * daylight, min(air.x, 1.0));
}

// Clouds are where their picture is brighter than this.
float edge()
{
    return 0.75 - air.y * 0.75;
}

// vertex
#ifdef FINE
out vec3 sight;
#else
noperspective out vec3 clear;
noperspective out vec3 cloud;   // place, share
flat out vec4 paint;            // of a cloud, and the edge
#endif

void main()
{
    int cell = gl_VertexID / 6, corner = gl_VertexID % 6;
    int columns = int(grid.x);
    vec2 at = vec2(cell % columns + (corner == 1 || corner == 3 || corner == 4 ? 1 : 0), cell / columns + (corner == 2 || corner > 3 ? 1 : 0));
    gl_Position = vec4(at / grid.xy * 2.0 - 1.0, 1, 1);
    vec3 to = (fromPicture * gl_Position).xyz;
#ifdef FINE
    sight = to;
#else
    to = normalize(to);
    clear = clearSky(to);
    cloud = vec3(cloudPlace(to), cloudShare(to));
    paint = vec4(cloudColor(0.7), edge() * 5.0);
#endif
}

// fragment
uniform sampler2D clouds;
out vec4 result;

// Seen so large that the smaller copies of the picture are never wanted.
float thickness(vec2 place)
{
    return textureLod(clouds, place, 0.0).a;
}

// One in some of the cells of a fine grid, each as bright as its cell will have it.
float stars(vec2 place)
{
    if (air.w <= 0.0)
        return 0.0;
    vec2 at = (place - air.z) * 260.0;
    vec2 cell = floor(at);
    float luck = fract(sin(dot(cell, vec2(12.9898, 78.233))) * 43758.5453);
    vec2 away = at - cell - 0.3 - 0.4 * fract(luck * vec2(57.0, 131.0));
    return air.w * max(0.0, luck - 0.92) * 13.0 * smoothstep(0.2, 0.06, length(away));
}

#ifdef FINE
in vec3 sight;

void main()
{
    vec3 to = normalize(sight);
    vec3 color = (clearSky(to) + sunlight.rgb * smoothstep(0.9993, 0.9997, dot(to, sunDirection.xyz)));
    float share = cloudShare(to);
    if (share > 0.0)
    {
        vec2 place = cloudPlace(to);
        color += stars(place) * share;
        // The side that the sun reaches shines; the thick middle of a heap stays a little grey from below.
        float lit = clamp(1.25 - thickness(place + sunDirection.xz * 0.015) * 0.9, 0.0, 1.0);
        color = mix(color, cloudColor(lit), smoothstep(edge(), edge() + 0.2, thickness(place)) * share);
    }
    result = vec4(color, 1);
}
#else
noperspective in vec3 clear;
noperspective in vec3 cloud;
flat in vec4 paint;

void main()
{
    result = vec4(mix(clear + stars(cloud.xy) * cloud.z, paint.rgb, clamp(thickness(cloud.xy) * 5.0 - paint.w, 0.0, 1.0) * cloud.z), 1);
}
#endif
