// Panels, letters and pictures of the screens. The atlas is premultiplied, other pictures are not.
// vertex
layout(location = 0) in vec3 position;
layout(location = 1) in vec2 uv;
layout(location = 2) in vec4 color;
uniform mat4 toPicture;
out vec2 at;
out vec4 shade;

void main()
{
    at = uv;
    shade = color;
    gl_Position = toPicture * vec4(position, 1.0);
}

// fragment
uniform sampler2D picture;
uniform vec4 premultiplies;
in vec2 at;
in vec4 shade;
out vec4 result;

void main()
{
    vec4 seen = texture(picture, at) * shade;
    result = vec4(seen.rgb * mix(1.0, seen.a, premultiplies.x), seen.a);
}
