using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace App.Save;

/// <summary>
/// Saves plain records as JSON by their fields: the public ones and those marked <see cref="AuthoredAttribute"/>, in the
/// order of declaration, a base class first. Dates have no saved form and start afresh.
/// </summary>
public static class RecordJson
{
    const BindingFlags OwnFields =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly JsonSerializerOptions format = new()
    {
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { ByFields } },
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    /// <summary>Gets to know a class of records, on any thread, so that the first one that is read doesn't stop the picture.</summary>
    public static void Rehearse(Type record) =>
        JsonSerializer.Deserialize(JsonSerializer.Serialize(Activator.CreateInstance(record), record, format), record, format);

    public static string Write<T>(T record) => JsonSerializer.Serialize(record, format);

    /// <summary>Null for an empty or unreadable text; a member that the text lacks keeps its initial value, unless
    /// it is marked <see cref="JsonRequiredAttribute"/>. Of a damaged record all is kept that can be read.</summary>
    public static T? Read<T>(string text) where T : class
    {
        if (string.IsNullOrWhiteSpace(text))
            return null;
        try
        {
            return Readable<T>(text);
        }
        catch (JsonException exception)
        {
            Log.Warning($"A saved {typeof(T).Name} can't be read and starts afresh: {exception.Message}");
            return null;
        }
    }

    /// <summary>Takes out one unreadable entry after the other, until the rest can be read.</summary>
    static T? Readable<T>(string text) where T : class
    {
        JsonNode? whole = null;
        while (true)
            try
            {
                return whole is null ? JsonSerializer.Deserialize<T>(text, format) : whole.Deserialize<T>(format);
            }
            catch (JsonException exception)
            {
                whole ??= JsonNode.Parse(text);
                if (!DamagedJson.TryTakeOut(whole, exception.Path))
                    throw;
                Log.Warning($"A part of a saved {typeof(T).Name} can't be read and is left out: {exception.Message}");
            }
    }

    static void ByFields(JsonTypeInfo info)
    {
        if (info.Kind != JsonTypeInfoKind.Object)
            return;
        info.Properties.Clear();
        foreach (var field in FieldsOf(info.Type))
        {
            var member = info.CreateJsonPropertyInfo(field.FieldType, field.Name);
            member.Get = field.GetValue;
            member.Set = (record, value) => field.SetValue(record, value ?? field.GetValue(record));
            member.IsRequired = field.IsDefined(typeof(JsonRequiredAttribute));
            info.Properties.Add(member);
        }
    }

    static IEnumerable<FieldInfo> FieldsOf(Type? type) => type is null
        ? []
        : FieldsOf(type.BaseType).Concat(type.GetFields(OwnFields).Where(field =>
            (field.IsPublic || field.IsDefined(typeof(AuthoredAttribute))) && field.FieldType != typeof(DateTime)));
}
