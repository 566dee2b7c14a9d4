/*
 * Walks object graphs by reflection, starting from whatever is passed to Collect, and has ids in
 * marked fields looked up by Check and Exists. Count, Unknown and the set of visited objects build
 * up over the calls on one instance, so the results are complete only after the last Collect.
 */
using System.Collections;

namespace Game.Tests.Core;

/// <summary>Goes through catalogues for fields that hold ids of entries, and looks those up.</summary>
sealed class PickedIDs
{
    /// <summary>
    /// Comparing by reference keeps apart entries that are merely equal, and ends the walk where
    /// objects refer back to each other.
    /// </summary>
    readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);

    public int Count { get; private set; }

    public List<string> Unknown { get; } = [];

    public void Collect(object? thing)
    {
        // A string is also a sequence of characters and would be taken apart below if it were not
        // stopped here.
        if (thing is null or string || !seen.Add(thing))
            return;
        if (thing is IEnumerable list)
        {
            foreach (var one in list)
                Collect(one);
            return;
        }
        // Only types from namespaces that begin with App are opened, which keeps the walk out of
        // library objects.
        if (thing.GetType().Namespace?.StartsWith("App") != true)
            return;
        // GetFields without flags gives public fields only, so ids in private fields or properties
        // are not seen.
        foreach (var field in thing.GetType().GetFields())
        {
            var value = field.GetValue(thing);
            if (field.GetCustomAttributes(typeof(PickerAttribute), true) is [PickerAttribute picker])
                foreach (var id in value as string[] ?? [(string)value!])
                    Check($"{thing.GetType().Name}.{field.Name}", picker, id);
            else if (!field.FieldType.IsValueType)
                Collect(value);
        }
    }

    void Check(string field, PickerAttribute picker, string id)
    {
        if (id == "")
            return;
        // Counted before the lookup, so unknown ids are included.
        Count++;
        if (!Exists(picker, id))
            Unknown.Add($"{field}: {id}");
    }

    /// <summary>
    /// A kind of picker or catalogue that is not handled here throws, so a new one cannot pass
    /// unchecked. Single also throws unless exactly one catalogue fits the type. Clothing without
    /// categories may match in any kind.
    /// </summary>
    static bool Exists(PickerAttribute picker, string id) => picker switch
    {
        SettingsIDAttribute { Type: var type } => SettingsManager.GetSettings().Single(type.IsInstanceOfType) switch
        {
            ISettingsAsset catalogue => Entries(catalogue).Exists(entry => entry.id == id),
            DogSettings dogs => dogs[id] is not null,
            var other => throw new NotSupportedException($"{other}"),
        },
        ClothingItemSettingsItemIDAttribute { Categories: var kinds } =>
            (kinds is [] ? Enum.GetValues<ClothesKind>() : kinds.Cast<ClothesKind>()).Any(kind =>
                SettingsManager.CharacterClothingSettingsProvider.ClothingSettings![kind, id] is not null),
        VehicleIDAttribute => SettingsManager.VehicleSettings[id] is not null,
        QuestIDAttribute => SettingsManager.QuestSettings[id] is not null,
        FurnitureItemIDAttribute => SettingsManager.FurnitureSettings[id] is not null,
        _ => throw new NotSupportedException($"{picker}"),
    };

    static List<SettingsItem> Entries(ISettingsAsset catalogue)
    {
        var entries = new List<SettingsItem>();
        catalogue.GetSettings(entries);
        return entries;
    }
}
