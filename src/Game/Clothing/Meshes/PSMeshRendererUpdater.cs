using Engine.Particles.Emitters;

namespace App.Clothing;

/// <summary>
/// Lays an effect over every surface of a thing: an extra material, particles that rise from its skin, light and sound that
/// go along with it.
/// </summary>
public sealed class PSMeshRendererUpdater : Component
{
    /// <summary>Drawn over the thing's own surfaces; none for particles alone.</summary>
    public Material? overlay;

    /// <summary>Seconds until the material covers fully: leaves that turn black.</summary>
    public float overlaySeconds;

    /// <summary>Part of a skeleton, which smoulders by rules of its own.</summary>
    public bool Skeleton;

    /// <summary>Material, particles and light take on its hue; none leaves them as they are.</summary>
    public Color? Color;

    readonly List<Renderer> covered = [];
    Color? oldColor;
    Material? ownOverlay;
    Renderer? source;
    float began;
    Light[] lights = [];
    MeshShape[] skins = [];

    /// <summary>What it is laid over at the moment.</summary>
    public SceneObject? MeshObject { get; private set; }

    public AudioSource? Audio { get; private set; }

    public void UpdateMeshEffect(SceneObject? target)
    {
        Clear();
        if (!target.Exists())
        {
            Log.Info("You need set a gameObject");
            return;
        }
        (MeshObject, began) = (target, Time.Now);
        AddMaterialToMesh(target);
        UpdatePSMesh(target);
        SetLights(isOn: true);
        Audio.OrNull()?.Play();
    }

    /// <summary>Gives the thing its own look back. What has risen from it already stays in the air.</summary>
    public void Clear()
    {
        foreach (var renderer in covered)
            if (renderer.Exists())
                renderer.RemoveOverlay(ownOverlay!);
        covered.Clear();
        (MeshObject, source) = (null, null);
        SetLights(isOn: false);
        Audio.OrNull()?.Stop();
    }

    protected override void OnCreated()
    {
        Audio = Find<AudioSource>();
        lights = [.. FindAllBelow<Light>()];
        skins = [.. FindAllBelow<ParticleSystem>().Select(system => system.shape).OfType<MeshShape>()];
    }

    protected override void OnFrame()
    {
        if (Color == oldColor)
            return;
        oldColor = Color;
        if (Color is { } color)
            UpdateColor(color.Hue);
    }

    protected override void OnEnabled() => SetSkeletonEffects(true);

    protected override void OnDisabled() => SetSkeletonEffects(false);

    protected override void OnDestroyed() => Clear();

    /// <summary>Light and sound go with the thing, however it moves.</summary>
    protected override void OnLateFrame()
    {
        if (source.Exists())
        {
            Transform.Position = source.Bounds.Center;
            if (overlaySeconds > 0)
                ownOverlay!.color = overlay!.color with { A = overlay.color.A * Math.Min(1, (Time.Now - began) / overlaySeconds) };
        }
        else if (covered.Count > 0)
        {
            // The thing is gone; nothing is left to burn.
            Clear();
            Find<ParticlesGroup>().OrNull()?.Stop();
        }
    }

    void UpdateColor(float hue)
    {
        if (overlay is not null)
        {
            overlay = overlay.Copy();
            overlay.color = overlay.color.WithHue(hue);
            ownOverlay?.color = overlay.color;
        }
        foreach (var system in FindAllBelow<ParticleSystem>())
            (system.startColors, system.colorOverLife) = (Hued(system.startColors), Hued(system.colorOverLife));
        foreach (var light in lights)
            light.color = light.color.WithHue(hue);

        Color[] Hued(Color[] colors) => Array.ConvertAll(colors, color => color.WithHue(hue));
    }

    /// <summary>Each effect takes off only its own material, so that several can lie on one thing.</summary>
    void AddMaterialToMesh(SceneObject target)
    {
        if (overlay is null)
            return;
        ownOverlay ??= overlay.Copy();
        target.FindAllBelow(covered);
        // Of a body only the skin: its shadow and what it carries don't burn.
        var isBody = covered.Exists(static renderer => renderer is SkinnedMeshRenderer);
        covered.RemoveAll(renderer => isBody ? renderer is not SkinnedMeshRenderer : renderer is not MeshRenderer);
        foreach (var renderer in covered)
            renderer.AddOverlay(ownOverlay);
    }

    /// <summary>Particles rise from its largest part.</summary>
    void UpdatePSMesh(SceneObject target)
    {
        source = target.FindAllBelow<Renderer>().MaxBy(static renderer => renderer switch
        {
            SkinnedMeshRenderer body => body.mesh?.TriangleCount ?? 0,
            MeshRenderer thing => thing.mesh?.TriangleCount ?? 0,
            _ => -1,
        });
        foreach (var skin in skins)
            skin.renderer = source;
    }

    void SetLights(bool isOn)
    {
        foreach (var light in lights)
            light.Enabled = isOn;
    }

    void SetSkeletonEffects(bool enable)
    {
        if (Skeleton)
            return;
        if (TryFind(out RedSkeletonEffect? red))
            red.Enabled = enable;
        if (TryFind(out ElectrifiedSkeletonEffect? electrified))
            electrified.Enabled = enable;
    }
}
