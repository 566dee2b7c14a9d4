namespace App.Powers;

/// <summary>Swallows damage until it has had enough; it is never refilled.</summary>
public sealed class AbilityAbsorbShield : Ability
{
    public float m_Capacity = 3000;

    /// <summary>Metres across.</summary>
    public float Radius = 3;

    float capacity;

    /// <summary>The blow that breaks it passes whole.</summary>
    public bool AbsorbDamage(float damage)
    {
        if (!IsRunning || capacity <= 0)
            return false;
        capacity = MathF.Max(0, capacity - damage);
        if (capacity > 0)
            return true;
        Deactivate();
        return false;
    }

    protected override void OnInitialized()
    {
        capacity = m_Capacity;
        foreach (var child in Object.Children)
            if (child.Name == "Effect")
            {
                child.Transform.LocalScale = new(Radius);
                child.Active = true;
            }
    }

    protected override bool OnHasValidConditions() => capacity > 0;
}
