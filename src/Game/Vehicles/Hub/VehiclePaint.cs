namespace App.Vehicles;

/// <summary>Gives every new vehicle one of its paints and a number.</summary>
public sealed class VehiclePaint : Component
{
    public Material[] paints = [];

    /// <summary>Their first material is the paint.</summary>
    public Renderer[] painted = [];

    /// <summary>What its plates can show; all show the same.</summary>
    public Mesh[] numbers = [];
    public MeshRenderer[] plates = [];

    /// <summary>What it wears while the police ride it, if that is not always so.</summary>
    public Material? livery;

    /// <summary>What it carries only then.</summary>
    public SceneObject? equipment;

    Material? ownPaint;

    /// <summary>As it was drawn.</summary>
    public (Material? Paint, Mesh? Number) Look
    {
        get => (painted.FirstOrDefault().OrNull()?.materials[0], plates.FirstOrDefault().OrNull()?.mesh);
        set
        {
            if (value.Paint is { } paint)
                Paint(paint);
            foreach (var plate in plates)
                plate.mesh = value.Number;
        }
    }

    protected override void OnCreated()
    {
        if (numbers.Length > 0 && Chance.Of(numbers) is var number)
            foreach (var plate in plates)
                plate.mesh = number;
        if (paints.Length > 0)
            Paint(Chance.Of(paints));
    }

    /// <summary>What belongs to the hero always looks as it was shown to him.</summary>
    public void PaintAsOwned()
    {
        if (paints.Length > 0)
            Paint(paints[0]);
    }

    public void SetOnDuty(bool isOnDuty)
    {
        equipment.SetActiveSafe(isOnDuty);
        if (livery is null)
            return;
        ownPaint ??= Look.Paint;
        Paint(isOnDuty ? livery : ownPaint!);
    }

    void Paint(Material paint)
    {
        foreach (var renderer in painted)
            renderer.materials = [paint, .. renderer.materials[1..]];
    }
}
