namespace App.RPG.Attributes;

/// <summary>
/// All attributes of one character. They are read many times a frame, so sums are kept, and those that changed are added up
/// anew once a frame.
/// </summary>
public sealed class AttributesManager : IAgentComponent, IAttributesManager
{
    readonly List<Attribute> dirtyAttributes = new(8);
    readonly List<AttributeData> attributesData = new(8);
    readonly Dictionary<AttributeType, Attribute> attributes = new(64);
    bool isDoneRecalculated;

    public IReadOnlyDictionary<AttributeType, Attribute> Attributes => attributes;

    public void Initialize(Agent owner) => Begin();

    /// <summary>Also for a hero who isn't about.</summary>
    public void Begin()
    {
        foreach (var type in Enum.GetValues<AttributeType>())
            attributes[type] = new Attribute(type, changed => dirtyAttributes.AddUnique(changed));
    }

    public void Register(IAttributeModifier? modifier)
    {
        foreach (var data in ChangesOf(modifier))
            GetAttribute(data.Attribute)?.Register(data);
    }

    public void Unregister(IAttributeModifier? modifer)
    {
        foreach (var data in ChangesOf(modifer))
            GetAttribute(data.Attribute)?.Unregister(data);
    }

    /// <summary>The numbers in the modifier's changes are not what they were.</summary>
    public void Refresh(IAttributeModifier? modifer)
    {
        foreach (var data in ChangesOf(modifer))
            GetAttribute(data.Attribute)?.SetDirty();
    }

    public Attribute? GetAttribute(AttributeType type) => attributes.GetValueOrDefault(type);

    public void Update(float deltaTime) => RecalculateDirtyAttributes();

    public float GetValue(AttributeType type, bool isPercentual)
    {
        GetValues(type, out var value, out var valuePercentual);
        return isPercentual ? valuePercentual : value;
    }

    public void GetValues(AttributeType type, out float value, out float valuePercentual)
    {
        // Whoever asks before the first frame must not find zeros.
        if (!isDoneRecalculated)
            RecalculateDirtyAttributes();
        var attribute = GetAttribute(type);
        (value, valuePercentual) = (attribute?.Value ?? 0, attribute?.ValuePercentual ?? 0);
    }

    public void RecalculateDirtyAttributes()
    {
        if (dirtyAttributes.Count == 0)
            return;
        foreach (var attribute in dirtyAttributes)
            attribute.Calculate();
        dirtyAttributes.Clear();
        isDoneRecalculated = true;
    }

    List<AttributeData> ChangesOf(IAttributeModifier? modifier)
    {
        attributesData.Clear();
        modifier?.GetModifiers(attributesData);
        return attributesData;
    }
}
