namespace App.Util;

/// <summary>Floats by rules of its own: vehicles, which sink slowly, and the limbs of people who have fallen in.</summary>
public class CustomWaterUpforce : BaseUnderwaterTrigger
{
    public bool MultiplyByMass = true;
    public float UnderwaterAngularDrag = 0.4f;
    public float upForceMultiplier = 0.3f;
    public WaterForceMode forceMode;

    /// <summary>Lift over the time under water.</summary>
    public Curve curve = new() { { 0, 1 }, { 1, 1 } };

    /// <summary>Way along the curve in a second.</summary>
    public float timeMultiplier = 0.08f;

    float currentProgress;
    float initAngular;

    /// <summary>Lift at the moment.</summary>
    public float CurrentUpforce { get; set; }

    protected override void OnUnderwaterOn()
    {
        currentProgress = 0;
        if (!Rigidbody.Exists() || !Collider.Exists())
            return;
        initAngular = Rigidbody.angularDrag;
        Rigidbody.angularDrag = UnderwaterAngularDrag;
        ActiveWater.OrNull()?.Add(this, Rigidbody, Collider);
    }

    protected override void OnUnderwaterOff()
    {
        if (!Rigidbody.Exists() || !Collider.Exists())
            return;
        Rigidbody.angularDrag = initAngular;
        ActiveWater.OrNull()?.Remove(Collider);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!IsUnderWater)
            return;
        CurrentUpforce = curve.At(currentProgress) * upForceMultiplier;
        currentProgress += Time.Delta * timeMultiplier;
    }
}
