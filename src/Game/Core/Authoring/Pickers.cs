namespace App.Core;

/// <summary>
/// Marks a field that names something else, so that tools can offer a designer what there is. The game itself ignores it.
/// </summary>
[System.AttributeUsage(AttributeTargets.Field)]
public abstract class PickerAttribute : System.Attribute
{
    /// <summary>Shows the choice alone, without the name of the field.</summary>
    public bool HideLabel { get; init; }
}

/// <summary>An entry of a catalogue of that type.</summary>
public sealed class SettingsIDAttribute(Type type) : PickerAttribute
{
    public Type Type { get; } = type;
}

public sealed class QuestIDAttribute : PickerAttribute;

/// <param name="categories">As numbers of clothes kinds; none for all.</param>
public sealed class ClothingItemSettingsItemIDAttribute(params int[] categories) : PickerAttribute
{
    public int[] Categories { get; } = categories;
}

/// <param name="categories">As numbers of vehicle categories; none for all.</param>
public sealed class VehicleIDAttribute(params int[] categories) : PickerAttribute
{
    public int[] Categories { get; } = categories;
}

public sealed class FurnitureItemIDAttribute : PickerAttribute;

/// <summary>A cash machine.</summary>
public sealed class ATMIDAttribute : PickerAttribute;

public sealed class VendorIDAttribute : PickerAttribute;

/// <summary>The path of something under the resources: a scene object, unless it says otherwise.</summary>
public sealed class ObjectPathAttribute(Type? type = null) : PickerAttribute
{
    public Type Type { get; } = type ?? typeof(SceneObject);
}

/// <summary>The name of a class.</summary>
public sealed class TypeSelectorAttribute(Type type) : PickerAttribute
{
    public Type Type { get; } = type;

    public bool AllowDerivedClasses { get; init; }

    public bool AllowAbstractClasses { get; init; }
}
