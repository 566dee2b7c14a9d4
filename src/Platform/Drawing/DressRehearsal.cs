namespace Platform.Drawing;

/// <summary>
/// Drivers translate each way of drawing when it is first used, which stops the picture for a moment. So one thing of every kind
/// is drawn while the window is still dark.
/// </summary>
static class DressRehearsal
{
    public static void Hold(WorldPainter painter)
    {
        var stage = World.Place(Stage());
        var (camera, effects) = (stage.FindBelow<Camera>()!, stage.FindBelow<ImageEffects>()!);
        foreach (var smoke in stage.FindAllBelow<ParticleSystem>())
            smoke.Emit(1);
        var usual = QualitySettings.ShadowDistance;
        // With shadows, however far they reach, and without.
        // Where the processor draws, it has no time for shadows, and takes seconds to learn them.
        foreach (var shadows in QualitySettings.HasGraphicsCard ? (ReadOnlySpan<float>)[usual > 0 ? usual : 60, 0] : [usual])
        {
            foreach (var hasLamps in (ReadOnlySpan<bool>)[false, true])
            {
                QualitySettings.ShadowDistance = shadows;
                stage.FindBelow<Light>()!.Enabled = hasLamps;
                foreach (var hasEffects in (ReadOnlySpan<bool>)[true, false])
                {
                    // Through them the world reaches the window by way of a picture, which is another kind of drawing throughout.
                    effects.Enabled = hasEffects;
                    effects.blur = hasLamps ? 1 : 0;
                    Draw(painter);
                }
                // Seen from outside, past two of its walls.
                camera.Room = new(Vector3.One, new(9));
                Draw(painter);
                camera.Room = null;
            }
        }
        QualitySettings.ShadowDistance = usual;
        stage.DestroyNow();
        RenderWorld.Update();
    }

    /// <summary>Twice, since shadows and pictures may take turns.</summary>
    static void Draw(WorldPainter painter)
    {
        for (var turn = 0; turn < 2; turn++)
        {
            CanvasWorld.Update();
            RenderWorld.Update();
            painter.Draw();
        }
    }

    static SceneObject Stage()
    {
        var bone = Line(Look(BlendMode.Transparent));
        var painted = Look(BlendMode.Opaque, isPainted: true);
        var spot = Look(BlendMode.Additive, isPainted: true);
        spot.spot = Matrix4x4.Identity;
        var roof = new SceneObject
        {
            Children =
            {
                Thing(new MeshRenderer { mesh = Box }), Thing(new MeshRenderer { mesh = Box, material = painted }),
                Thing(new SkinnedMeshRenderer { mesh = Skin, bones = [bone] }),
            },
        };
        var sight = new Camera { Subject = new(0, 0, 10), Hidden = new(roof, new(0, 0, 10), Radius: 1, Edge: default) };
        return new SceneObject("Dress rehearsal")
        {
            Components = { new Canvas() },
            Children =
            {
                new SceneObject { Components = { new UiRect(), new Label { text = "Ready?", outline = 2 } } },
                new[] { Paint(2, 2), Paint(3, 3) }
                    .Select(paint => new SceneObject { Components = { new UiRect(), new Image { picture = new TexturePicture(paint) } } }),
                new SceneObject { Tag = "MainCamera", Components = { sight, new ImageEffects() } },
                new SceneObject { Components = { new Light { range = 1000 } } },
                new SceneObject { Transform = { LocalEulerAngles = new(50, 30, 0) }, Components = { new Light { isSun = true } } },
                Thing(new MeshRenderer { mesh = Box, isStatic = true }),
                // In the next square, or it would be merged with what is near.
                Thing(new MeshRenderer { mesh = Box, isStatic = true }, ahead: 20, aside: -2),
                Thing(new MeshRenderer { mesh = Box, material = painted, isStatic = true }),
                Thing(new MeshRenderer { mesh = Box, material = new() { texture = Paint(2, 3) }, isStatic = true }),
                Thing(new MeshRenderer { mesh = Box, material = new() { texture = Paint(2, 2), hasWindows = true }, isStatic = true }),
                Enumerable.Range(0, 3).Select(queue =>
                    Thing(new MeshRenderer { mesh = Box, material = new() { decal = true, queue = queue }, isStatic = true })),
                Thing(new MeshRenderer { mesh = Box, material = new() { decal = true, blend = BlendMode.Transparent } }),
                Thing(new SkinnedMeshRenderer { mesh = Skin, bones = [bone] }),
                Thing(new SkinnedMeshRenderer { mesh = Skin, bones = [bone], material = Look(BlendMode.Transparent) }),
                bone,
                Thing(new MeshRenderer { mesh = Box.Yielding() }),
                roof,
                Thing(new MeshRenderer { mesh = Box, materials = [Palette.Red, spot] }),
                Thing(new SkinnedMeshRenderer { mesh = Skin, bones = [bone], materials = [Palette.Red, spot] }),
                Enum.GetValues<BlendMode>().SelectMany(blend => new[] { Look(blend), Look(blend, isPainted: true) })
                    .Select(look => Thing(new MeshRenderer { mesh = Box, material = look })),
                Enum.GetValues<BlendMode>().SelectMany(blend => new[] { Line(Look(blend)), Line(Look(blend, isPainted: true)) }),
                Line(new() { blend = BlendMode.Transparent, texture = Paint(3, 3, repeats: false) }),
                new[] { BlendMode.Transparent, BlendMode.Additive }.Select(blend =>
                    Thing(new ParticleSystem { material = Look(blend, isPainted: true), startLife = 1, startSize = 1, seed = 1 })),
            },
        };
    }

    /// <summary>Paint goes on beyond the edge of its picture, smoke and glitter do not.</summary>
    static Material Look(BlendMode blend, bool isPainted = false) => new()
    {
        blend = blend,
        texture = isPainted ? Paint(2, 2, repeats: blend == BlendMode.Opaque) : null,
    };

    /// <summary>Drivers go about sizes that are powers of two in another way.</summary>
    static Texture Paint(int width, int height, bool repeats = true)
    {
        var paint = new Texture(width, height) { Repeats = repeats };
        Array.Fill(paint.Pixels, ~0u);
        return paint;
    }

    static Mesh Box => Shapes.Box(1, 1, 1);

    static Mesh Skin => new(Box) { BindPoses = [Matrix4x4.Identity], BoneWeights = new BoneWeight[Box.Positions.Length] };

    static SceneObject Line(Material material) =>
        Thing(new LineRenderer { points = [Vector3.Zero, Vector3.UnitX], worldSpace = false, material = material });

    static SceneObject Thing(Renderer renderer, float ahead = 4, float aside = 0) =>
        new() { Transform = { LocalPosition = new(aside, 0, ahead) }, Components = { renderer } };
}
