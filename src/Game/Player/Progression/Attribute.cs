namespace App.RPG.Attributes;

/// <summary>One number of a character: the sum of all changes that are registered for it.</summary>
public sealed class Attribute(AttributeType type, Action<Attribute> onChanged)
{
    readonly List<AttributeData> data = new(4);

    public AttributeType Type { get; } = type;

    /// <summary>As of the last calculation.</summary>
    public float Value { get; private set; }

    /// <summary>A fraction: 0.25 is 25 %. As of the last calculation.</summary>
    public float ValuePercentual { get; private set; }

    /// <summary>Registering the same change twice keeps one.</summary>
    public void Register(AttributeData data)
    {
        if (this.data.AddUnique(data))
            SetDirty();
    }

    public void Unregister(AttributeData data)
    {
        this.data.Remove(data);
        SetDirty();
    }

    public void SetDirty() => onChanged(this);

    public float Calculate()
    {
        Value = ValuePercentual = 0;
        foreach (var change in data)
            if (change.IsPercentual)
                ValuePercentual += change.Value / 100;
            else
                Value += change.Value;
        return Value;
    }
}
