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
        var usual = QualitySettings.ShadowDistance;
        foreach (var shadows in (ReadOnlySpan<float>)[usual > 0 ? usual : 60, 0])
            foreach (var hasLamps in (ReadOnlySpan<bool>)[false, true])
                foreach (var isCovered in (ReadOnlySpan<bool>)[true, false])
                {
                    QualitySettings.ShadowDistance = shadows;
                    stage.FindBelow<Light>()!.Enabled = hasLamps;
                    stage.Find<Canvas>()!.Enabled = isCovered;
                    Draw(painter);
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
        var bone = Thing(new LineRenderer { points = [Vector3.Zero, Vector3.UnitX], material = Look(BlendMode.Transparent) });
        var painted = Look(BlendMode.Opaque, isPainted: true);
        var spot = Look(BlendMode.Additive, isPainted: true);
        spot.spot = Matrix4x4.Identity;
        return new SceneObject("Dress rehearsal")
        {
            Components = { new Canvas { coversWorld = true } },
            Children =
            {
                new SceneObject { Components = { new UiRect(), new Label { text = "Ready?", outline = 2 } } },
                new SceneObject { Tag = "MainCamera", Components = { new Camera { Subject = new(0, 0, 10) } } },
                new SceneObject { Components = { new Light { range = 1000 } } },
                new SceneObject { Transform = { LocalEulerAngles = new(50, 30, 0) }, Components = { new Light { isSun = true } } },
                Thing(new MeshRenderer { mesh = Box, isStatic = true }),
                Thing(new MeshRenderer { mesh = Box, isStatic = true }, ahead: 20),
                Thing(new MeshRenderer { mesh = Box, material = painted, isStatic = true }),
                Thing(new SkinnedMeshRenderer { mesh = Skin, bones = [bone] }),
                bone,
                Thing(new MeshRenderer { mesh = Box, materials = [Palette.Red, spot] }),
                Thing(new SkinnedMeshRenderer { mesh = Skin, bones = [bone], materials = [Palette.Red, spot] }),
                Enum.GetValues<BlendMode>().SelectMany(blend => new[] { Look(blend), Look(blend, isPainted: true) })
                    .Select(look => Thing(new MeshRenderer { mesh = Box, material = look })),
                Thing(new LineRenderer { points = [Vector3.Zero, Vector3.UnitX], material = Look(BlendMode.Transparent, isPainted: true) }),
                Thing(new LineRenderer { points = [Vector3.Zero, Vector3.UnitX], material = Look(BlendMode.Additive, isPainted: true) }),
            },
        };
    }

    /// <summary>Paint goes on beyond the edge of its picture, smoke and glitter do not.</summary>
    static Material Look(BlendMode blend, bool isPainted = false) => new()
    {
        blend = blend,
        texture = isPainted ? new Texture(2, 2, [~0u, ~0u, ~0u, ~0u]) { Repeats = blend == BlendMode.Opaque } : null,
    };

    static Mesh Box => Shapes.Box(1, 1, 1);

    static Mesh Skin => new(Box) { BindPoses = [Matrix4x4.Identity], BoneWeights = new BoneWeight[Box.Positions.Length] };

    static SceneObject Thing(Renderer renderer, float ahead = 4) =>
        new() { Transform = { LocalPosition = new(0, 0, ahead) }, Components = { renderer } };
}
