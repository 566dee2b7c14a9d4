// Everything solid, glassy or glowing. Colours arrive as designers pick them; light is added up on their squares, which is close
// to what the eye does, and the root is taken at the end. Triangles run clockwise here.
uniform mat4 toPicture;         // from places seen from the eye
uniform vec4 eye;
uniform vec4 sunDirection;
uniform vec4 sunlight;
uniform vec4 skylight;
uniform vec4 groundlight;
uniform vec4 zenith;
uniform vec4 horizon;
uniform vec4 haze;              // colour, density
uniform vec4 look;              // sheen, cutoff, haze on, covers the mesh's colours
uniform vec4 tint;

// Bright light loses strength step by step instead of ending in flat white.
vec3 seen(vec3 light)
{
    vec3 over = max(light - 0.6, 0.0);
    return sqrt(light - over * over / (over + 0.6));
}

// The light that is seen as this colour.
vec3 unseen(vec3 matter)
{
    vec3 over = max(matter - 0.6, 0.0);
    return matter + over * over / (0.6 - over);
}

#ifdef CUT
uniform vec4 cuts[2];           // walls, seen from the eye: between it and them only what lies lower than the floor is drawn
uniform vec4 reach;             // x: metres about that place in which things are carried, or are a vehicle
                                // y: metres behind a wall in which people stay whole
                                // z: metres by which things stand out from a wall, above people's heads
uniform vec4 spared;            // what lies lower than x; about the level place yz, seen from the eye, what somebody carries;
                                // w: metres behind the eye to where a room goes on that it looks into, with a dark floor of its own
#endif

#ifdef YIELDING
uniform vec4 sight;             // the way to what the camera follows, and its length
uniform vec4 outlook;           // the way to where that is going, and its length
uniform vec4 breadth;           // by so many metres it is broader than a person; below y, seen from the eye, nothing opens; z: how
                                // much of a roof is left out before what it hides
uniform vec4 hidden;            // the way to what a roof hides, and how far about it that opens, for each metre from the eye
uniform vec4 edge;              // where the roof ends
#endif

#ifdef LAMPS
uniform vec4 lampPlaces[8];     // w: 1 / range
uniform vec4 lampColors[8];

vec3 lamps(vec3 place, vec3 normal)
{
    vec3 sum = vec3(0);
    for (int i = 0; i < 8; i++)
    {
        vec3 way = lampPlaces[i].xyz - place;
        float far = dot(way, way);
        float near = max(0.0, 1.0 - far * lampPlaces[i].w * lampPlaces[i].w);
        sum += lampColors[i].rgb * (near * near * max(0.0, dot(normal, way) * inversesqrt(far + 0.0001) * 0.8 + 0.2));
    }
    return sum;
}
#endif

// vertex
#ifdef CUT
out vec3 beyondWalls;           // metres from each of them, and above the floor
out vec2 aside;                 // level place, seen from the eye
#endif
layout(location = 0) in vec3 position;
layout(location = 1) in vec4 normalAndSheen;
layout(location = 2) in vec4 color;
layout(location = 3) in vec2 uv;
#ifdef INSTANCED
layout(location = 4) in vec4 poseX;
layout(location = 5) in vec4 poseY;
layout(location = 6) in vec4 poseZ;
layout(location = 7) in vec4 ownColor;
layout(location = 8) in vec4 ownSheen;
#endif
#ifdef SKINNED
layout(location = 9) in vec3 bone;
layout(std140) uniform Skeleton
{
    vec4 bones[192];
};
#endif
#ifdef SHADOWS
uniform mat4 toShadow;
uniform vec4 shadowShape;       // size of a texel in metres
out vec3 shadowPlace;
out vec3 sunPart;
#endif
#ifdef TEXTURED
uniform vec4 picturePart;       // scale, offset
out vec2 picturePlace;
#endif
#ifdef SPOT
uniform mat4 toSpot;
out vec3 spotPlace;
#endif
#ifdef FINE
out vec3 worldPlace;
out vec4 worldNormal;
out vec3 matterThere;
#endif
#ifdef YIELDING
out vec4 thing;                 // seen from the eye; w: 3 for bridges, 2 for leaves and boards, 1 for small things
out float shownWhole;           // the share of all of it that is drawn, or -1 where each place is judged for itself
#ifdef INSTANCED
uniform vec4 whole[2];          // middle and half the size of the mesh, or none
#endif

// Three whole numbers up to 255 in one.
vec3 bytes(float joined)
{
    return mod(floor(joined / vec3(1, 256, 65536)), 256.0);
}

// How far a box lies beside a way from the eye: metres to the side, up or down, and along it.
vec3 beside(vec4 way, vec3 middle, vec3 size)
{
    float along = clamp(dot(middle, way.xyz), 0.0, way.w);
    vec3 nearest = clamp(way.xyz * along, middle - size, middle + size);
    nearest = clamp(way.xyz * dot(nearest, way.xyz), middle - size, middle + size);
    along = dot(nearest, way.xyz);
    vec3 gap = nearest - way.xyz * along;
    float aside = dot(gap, normalize(vec3(way.z, 0.0001, -way.x)));
    return vec3(abs(aside), sqrt(max(0.0, dot(gap, gap) - aside * aside)), along);
}

// The share that is drawn of a thing which fills such a box, seen from the eye: mostly all or nothing, for half a tree is a grid of dots.
float shown(vec3 middle, vec3 size, float kind)
{
    bool isSmall = kind < 1.5, isBridge = kind > 2.5, isDriver = outlook.w > 0.0;
    // Crowns are round.
    size *= kind == 2.0 ? 0.85 : 1.0;
    float near = length(clamp(vec3(0), middle - size, middle + size));
    // Bridges and crowns would fill the picture beside the eye, the more if that is as high as a bus or backs off. Whoever walks on a
    // bridge has it under his feet.
    bool isHigh = breadth.y > -100.0 || -outlook.y * outlook.w > 5.0;
    float part = isSmall ? near * 2.0 : isBridge && !isDriver ? 1.0 : near - (isBridge ? 13.5 : isHigh ? 4.0 : 0.85);
    vec3 subject = beside(sight, middle, size);
    float there = subject.z / max(sight.w, 0.5);
    // Leaves and furniture hide him also where he leans against them.
    float behind = 1.0 - 2.0 * (sight.w - subject.z - (isSmall ? 0.5 : 0.2));
    if (subject.z > 0.0)
        part = min(part, max(behind,
            max(subject.x - 0.25 - (isDriver ? 0.8 : breadth.x) * there, subject.y - 0.55 - breadth.x * there) / 0.3));
    // The farther away a bridge, the broader is the street that it hides. Boards and trees would stop whoever heads for them.
    vec3 goal = beside(outlook, middle, size);
    if (!isSmall && isDriver && goal.z > 0.0)
        part = min(part, max(isBridge ? 5.0 * goal.z / outlook.w - 4.0 : goal.z - sight.w,
            (length(goal.xy) - 0.55 - (isBridge ? 0.16 : 0.0) * goal.z) / 0.3));
    return clamp(part, 0.0, 1.0);
}
#endif
#ifdef SOFT
out float softness;             // metres
#endif
out vec4 shade;
invariant gl_Position;

void main()
{
    vec4 place = vec4(position, 1);
    vec3 normal = normalAndSheen.xyz;
    float brightness = dot(color.rgb, vec3(0.3, 0.59, 0.11));
    vec4 paint = (look.w > 0.0 ? vec4(vec3(0.55 + 0.45 * brightness), 1) : color) * tint;
#ifdef SOFT
    softness = normalAndSheen.w;
    float sheen = look.x;
#else
    float sheen = normalAndSheen.w + look.x;
#endif
#ifdef INSTANCED
    place.xyz = vec3(dot(poseX, place), dot(poseY, place), dot(poseZ, place));
    normal = normalize(vec3(dot(poseX.xyz, normal), dot(poseY.xyz, normal), dot(poseZ.xyz, normal)));
    paint *= ownColor;
    sheen += ownSheen.w;
#endif
#ifdef SKINNED
    int first = int(bone.x) * 3, second = int(bone.y) * 3;
    vec4 boneX = mix(bones[first], bones[second], bone.z);
    vec4 boneY = mix(bones[first + 1], bones[second + 1], bone.z);
    vec4 boneZ = mix(bones[first + 2], bones[second + 2], bone.z);
    place.xyz = vec3(dot(boneX, place), dot(boneY, place), dot(boneZ, place));
    normal = normalize(vec3(dot(boneX.xyz, normal), dot(boneY.xyz, normal), dot(boneZ.xyz, normal)));
#endif
    // Far from the world's origin, numbers are only exact enough when measured from the eye.
    vec4 fromEye = vec4(place.xyz - eye.xyz, 1);
#ifdef CUT
    // From within a house one sees the backs of its walls, behind the walls that its neighbours have in the same place.
    float behind = dot(normal, fromEye.xyz) > 0.0 ? 1.01 : 1.0;
    gl_Position = toPicture * vec4(fromEye.xyz * behind, 1);
    // Kerbs and carpets lie higher than the floor and stay. A room's dark floor hides them, so there hardly anything has to.
    float ground = normal.y < 0.9 ? -0.05 : spared.w > 0.0 ? 0.03 : 0.3;
    beyondWalls = vec3(dot(cuts[0], fromEye), dot(cuts[1], fromEye), place.y - spared.x - ground);
    aside = fromEye.xz;
    // Whoever stands in the doorway, or with his back to the wall, stays whole, with what he carries.
#ifdef SKINNED
    beyondWalls.xy += reach.y;
#elif defined(INSTANCED)
    // A cut that lies flat opens the street over a pit: there is no doorway.
    if (cuts[0].y == 0.0 && distance(fromEye.xz, spared.yz) < reach.x)
        beyondWalls.xy += reach.x + 0.1;
#else
    // Awnings, signs and balconies go with the wall from which they stand out, as if they lay just behind it.
    if (beyondWalls.z > 1.4 && reach.z > 0.0)
        beyondWalls.xy = mix(beyondWalls.xy, min(beyondWalls.xy, vec2(-0.01)), vec2(lessThan(beyondWalls.xy, vec2(reach.z))));
#endif
#else
    gl_Position = toPicture * fromEye;
#endif
#ifdef YIELDING
    // Meshes say it in the last hundredths of their colour's cover: 0.98 for leaves and boards, 0.97 bridges, 0.96 small things.
    thing = vec4(place.xyz - eye.xyz,
        color.a > 0.985 || color.a < 0.95 ? 0.0 : color.a > 0.975 ? 2.0 : color.a > 0.965 ? 3.0 : 1.0);
    shownWhole = -1.0;
#if defined(INSTANCED)
    if (thing.w > 1.5 && whole[1] != vec4(0))
        shownWhole = shown(vec3(dot(poseX, whole[0]), dot(poseY, whole[0]), dot(poseZ, whole[0])) - eye.xyz,
            vec3(dot(abs(poseX), whole[1]), dot(abs(poseY), whole[1]), dot(abs(poseZ), whole[1])), thing.w);
#elif !defined(TEXTURED) && !defined(SKINNED)
    if (thing.w > 0.5 && uv.y > 0.0)
    {
        vec3 middle = thing.xyz + bytes(uv.x) * 0.1 - 12.8, size = bytes(uv.y) * 0.1;
        bool isTrunk = size.y > 12.7;
        if (isTrunk)
        {
            size.y -= 12.8;
            thing.w = 2.0;
        }
        shownWhole = shown(middle, size, thing.w);
        // It goes with its crown, and alone where only that is in the way. What reaches into the ground hides nothing there.
        if (isTrunk)
            shownWhole = min(shownWhole, shown(middle - vec3(0, 10, 0), vec3(0.2, 10, 0.2), 1.0));
    }
#endif
#endif
#ifdef TEXTURED
    picturePlace = uv * picturePart.xy + picturePart.zw;
#endif
#ifdef SPOT
    spotPlace = (toSpot * vec4(place.xyz, 1)).xyz;
#ifdef TEXTURED
    picturePlace = (spotPlace.xy * 0.5 + 0.5) * picturePart.xy + picturePart.zw;
#endif
#endif
#ifndef DEPTHONLY
    vec3 matter = paint.rgb * paint.rgb;
    float glow = max(0.0, -sheen);
    float facing = max(0.0, dot(normal, sunDirection.xyz));
    // The sun's side of the sky is brighter, which gives shape to what stands in the shade.
    vec3 light = mix(groundlight.rgb, skylight.rgb, normal.y * 0.5 + 0.5) * (1.0 + 0.2 * dot(normal, sunDirection.xyz));
#ifdef FINE
    worldPlace = place.xyz;
    worldNormal = vec4(normal, max(0.0, sheen));
    matterThere = matter;
#elif defined(LAMPS)
    light += lamps(place.xyz, normal);
#endif
    vec3 sun = matter * sunlight.rgb * (facing * (1.0 - glow));
#if defined(FINE) && defined(TEXTURED)
    shade = vec4(mix(matter * light, matter, glow), paint.a);
#else
    shade = vec4(mix(matter * light, unseen(matter), glow), paint.a);
#endif
#ifdef SHADOWS
#ifndef FINE
    // What the eye makes of shade and sun is worked out here already; pixels only mix the two.
    vec3 bright = seen(shade.rgb + sun);
    shade.rgb = seen(shade.rgb);
    sun = bright - shade.rgb;
#endif
    sunPart = sun;
    // Looked up a little off the surface, farther where the light grazes it: no stripes, and the shadow stays at the feet.
    vec3 lifted = place.xyz + normal * (shadowShape.x * (2.5 - 1.5 * facing));
    shadowPlace = (toShadow * vec4(lifted, 1)).xyz * 0.5 + 0.5;
#else
    shade.rgb += sun;
#ifndef FINE
    shade.rgb = seen(shade.rgb);
#endif
#endif
#endif
}

// fragment
#ifdef DEPTHONLY
#ifdef TEXTURED
uniform sampler2D picture;
in vec2 picturePlace;
#endif
void main()
{
#ifdef TEXTURED
    if (texture(picture, picturePlace).a < look.y)
        discard;
#endif
}
#else
#ifdef SHADOWS
uniform sampler2DShadow shadows;
uniform vec4 shadowShape;       // y: size of a texel in the map
in vec3 shadowPlace;
in vec3 sunPart;

float sunThere()
{
    vec2 toEdge = abs(shadowPlace.xy - 0.5);
    float inside = clamp((0.5 - max(toEdge.x, toEdge.y)) * 12.0, 0.0, 1.0);
    vec3 at = vec3(shadowPlace.xy, min(shadowPlace.z, 1.0));
#ifdef FINE
    float step = shadowShape.y;
    float sum = texture(shadows, at + vec3(-0.4, -1.1, 0) * step) + texture(shadows, at + vec3(1.1, -0.4, 0) * step)
        + texture(shadows, at + vec3(0.4, 1.1, 0) * step) + texture(shadows, at + vec3(-1.1, 0.4, 0) * step);
    return mix(1.0, sum * 0.25, inside);
#else
    return mix(1.0, texture(shadows, at), inside);
#endif
}
#endif
#ifdef TEXTURED
uniform sampler2D picture;
in vec2 picturePlace;
#endif
#ifdef WINDOWS
uniform vec4 windows;           // colour and strength of the lamps behind them
#endif
#ifdef FINE
in vec3 worldPlace;
in vec4 worldNormal;
in vec3 matterThere;
#endif
#ifdef CUT
uniform vec4 walls[2];          // the same as the cuts, also where the eye is before them
uniform vec4 hidesBacks;        // triangles that turn their back are left out before these walls, but not in the houses behind
uniform vec4 opening;           // so far to the west, south, east and north of the eye walls are left out
in vec3 beyondWalls;
in vec2 aside;
#endif
#ifdef YIELDING
in vec4 thing;
in float shownWhole;

// Evenly spread over every four by four pixels: a quarter of them make a plain grid.
float grain()
{
    ivec2 at = ivec2(gl_FragCoord.xy);
    int across = at.x ^ at.y;
    return float((across & 1) << 3 | (at.y & 1) << 2 | (across & 2) | (at.y & 2) >> 1) / 16.0 + 0.03;
}

// It fades towards the rim.
bool hidesThing()
{
    float along = dot(thing.xyz, hidden.xyz);
    float aside = length(thing.xyz - hidden.xyz * along) / (hidden.w * along);
    return dot(thing.xyz, edge.xyz) + edge.w > 0.0 && grain() < breadth.z * (1.0 - smoothstep(0.75, 1.25, aside));
}

// Leaves and posts open a way to what the camera follows, and everything small leaves room about the eye. The rim is grainy.
bool isInTheWay()
{
    float grain = grain();
    // A stump ends softly.
    if (thing.y < breadth.y + (thing.w > 1.5 ? 0.25 - 0.5 * grain : 0.0))
        return false;
    if (shownWhole >= 0.0)
        return shownWhole < grain;
    float along = dot(thing.xyz, sight.xyz);
    float aside = length(thing.xyz - sight.xyz * along);
    // Leaves and furniture hide him also where he leans against them.
    bool isBetween = along > 0.0 && along < sight.w - (thing.w < 1.5 ? 0.5 : 0.2);
    // The farther away, the broader is the street that it hides. Trees and boards would stop whoever heads for them.
    bool isBridge = thing.w > 2.5;
    float on = dot(thing.xyz, outlook.xyz);
    if (thing.w > 1.5 && on > 0.0 && on < (isBridge ? outlook.w * (0.8 + 0.2 * grain) : sight.w)
        && length(thing.xyz - outlook.xyz * on) < 0.5 + 0.16 * on + 0.6 * grain)
        return true;
    // Bridges and trees as high as the eye would fill the picture beside it. Whoever walks on a bridge has it under his feet.
    if (thing.w > 1.5 && outlook.w > 0.0 && length(thing.xyz) < (isBridge ? 13.0 : 8.0) + 2.0 * grain)
        return true;
    float more = breadth.x * along / max(sight.w, 0.5);
    if (thing.w < 1.5)
        return isBetween && aside < 0.45 + more + 0.3 * grain || length(thing.xyz) < 0.3 + 2.0 * breadth.x + 0.3 * grain;
    return isBetween && aside < 1.0 + more + 0.6 * grain || !isBridge && length(thing.xyz) < 1.2 + breadth.x + 0.8 * grain;
}
#endif
#ifdef SPOT
in vec3 spotPlace;
#endif
#ifdef SOFT
uniform sampler2D solids;
uniform vec4 solidShape;        // from steps of depth to steps of 1 / metres; pixels of what is a metre large and away
in float softness;

// One over the metres to what is solid in this column of the picture.
float solidNearness(int rowsUp)
{
    float depth = texelFetch(solids, ivec2(gl_FragCoord.xy) + ivec2(0, rowsUp), 0).r;
    return gl_FragCoord.w - (depth - gl_FragCoord.z) * solidShape.x;
}

// Metres, straight up from the ground: along the sight it is soon far away. The row that differs less is on the same surface.
float overSolid()
{
    float here = solidNearness(0);
    float slope = min(abs(solidNearness(1) - here), abs(solidNearness(-1) - here)) * solidShape.y / here;
    return (1.0 / here - 1.0 / gl_FragCoord.w) * inversesqrt(1.0 + slope * slope);
}
#endif
in vec4 shade;
out vec4 result;

void main()
{
#ifdef CUT
    // What lies farther out than the eye stands before nothing.
    vec2 farthest = vec2(cuts[0].w, cuts[1].w) - spared.w;
    if (beyondWalls.z > 0.0 && all(greaterThan(vec4(aside, -aside), vec4(opening.xy, -opening.zw)))
        && (beyondWalls.x < 0.0 && beyondWalls.x > farthest.x || beyondWalls.y < 0.0 && beyondWalls.y > farthest.y))
        discard;
    // Triangles run clockwise here, which the card calls the back.
    vec2 before = vec2(dot(walls[0].xz, aside) + walls[0].w, dot(walls[1].xz, aside) + walls[1].w);
    if (hidesBacks.x > 0.0 && gl_FrontFacing && before.x >= 0.0 && before.y >= 0.0)
        discard;
#endif
#ifdef YIELDING
    if (thing.w > 0.5 ? isInTheWay() : hidden.w > 0.0 && hidesThing())
        discard;
#endif
    vec4 paint = shade;
#ifdef SPOT
    float aside = dot(spotPlace, spotPlace);
    if (aside > 1.0)
        discard;
    paint.a *= 1.0 - aside * aside;
#endif
#ifdef TEXTURED
    vec4 pixel = texture(picture, picturePlace);
#ifdef CUTOUT
    if (pixel.a * paint.a < look.y)
        discard;
#endif
#endif
#ifdef SOFT
    if (softness > 0.0)
        paint.a *= clamp(overSolid() / softness, 0.0, 1.0);
#endif
    float sun = 1.0;
#ifdef SHADOWS
    sun = sunThere();
#ifdef CUT
    // It does not shine through a roof upon whoever looks up at it from within.
    if (hidesBacks.x > 0.0 && gl_FrontFacing)
        sun = 0.0;
#endif
    paint.rgb += sunPart * sun;
#endif
#if defined(FINE) && defined(LAMPS)
    paint.rgb += matterThere * lamps(worldPlace, worldNormal.xyz);
#endif
#ifdef TEXTURED
#ifdef FINE
    pixel.rgb *= pixel.rgb;
#endif
#ifdef WINDOWS
    vec3 lamp = windows.rgb;
#ifdef FINE
    lamp *= lamp;
#endif
    paint.rgb = mix(paint.rgb * pixel.rgb, lamp, min(1.0, (1.0 - pixel.a) * windows.w));
#else
    paint *= pixel;
#endif
#endif
#ifdef FINE
    float sheen = worldNormal.w;
#if defined(TEXTURED) && !defined(WINDOWS)
    // Where the picture of a solid thing covers less, it is dull.
    sheen *= pixel.a;
#endif
    if (sheen > 0.0)
    {
        vec3 sight = normalize(worldPlace - eye.xyz);
        vec3 normal = normalize(worldNormal.xyz);
        vec3 mirrored = reflect(sight, normal);
        float rim = 1.0 - max(0.0, -dot(sight, normal));
        float part = sheen * (0.12 + 0.88 * rim * rim * rim * rim);
        // Streets are darker than the sky. They meet softly: on a plain wall the seam would lie right at eye height.
        vec3 sky = mix(horizon.rgb, zenith.rgb, sqrt(clamp(mirrored.y, 0.0, 1.0))) * mix(0.35, 1.0, smoothstep(-0.8, 0.3, mirrored.y));
        paint.rgb = mix(paint.rgb, sky * sky, part);
        float spark = pow(max(0.0, dot(mirrored, sunDirection.xyz)), 180.0);
#ifdef TEXTURED
        // Waves break the sun's image up: only their crests throw it back.
        if (normal.y > 0.999)
            spark *= 0.1 + 0.5 * smoothstep(0.78, 1.0, pixel.g);
#endif
        paint.rgb += sunlight.rgb * (spark * sheen * sun * 2.0);
    }
    paint.rgb = seen(paint.rgb);
#endif
    float far = haze.w * look.z / gl_FragCoord.w;
    paint.rgb = mix(haze.rgb, paint.rgb, exp2(-far * far));
    result = paint;
}
#endif
