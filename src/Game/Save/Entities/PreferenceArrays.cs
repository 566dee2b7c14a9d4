/*
 * Stores string and int arrays as single text values in Preferences and reads them back. Both
 * forms begin with a kind byte, and a getter gives no elements for text of another kind. A missing
 * key gives an empty array quietly; damaged or wrong text gives one with a logged error.
 */
using System.Buffers.Binary;

namespace App.Save;

/// <summary>Packs an array into one text of the preferences. Its first byte, in Base64, tells the kind of the elements.</summary>
public static class PreferenceArrays
{
    const byte Int32Array = 1;
    const byte StringArray = 3;
    const int LongestString = byte.MaxValue;

    /// <summary>
    /// Base64 of the kind and the lengths, a "|", then all strings in a row. What can't be packed leaves the old value.
    /// </summary>
    public static bool SetStringArray(string key, IReadOnlyCollection<string?> values)
    {
        // One byte for the kind and one for each length, so ["ab", "c"] gives the bytes 3, 2, 1
        // and the text "AwIB|abc".
        var header = new byte[values.Count + 1];
        header[0] = StringArray;
        var index = 0;
        foreach (var value in values)
        {
            // A length must fit in one header byte, and a null would come back as an empty text.
            if (value is null || value.Length > LongestString)
            {
                Log.Error((value is null
                    ? "Can't save null entries in the string array when setting "
                    : "Strings cannot be longer than 255 characters when setting ") + key);
                return false;
            }
            header[++index] = (byte)value.Length;
        }
        Preferences.SetString(key, $"{Convert.ToBase64String(header)}|{string.Concat(values)}");
        return true;
    }

    /// <summary>
    /// The defaults stand in only for a missing key; a damaged value still gives an empty array.
    /// </summary>
    public static string[] GetStringArray(string key, string defaultValue, int defaultSize) =>
        Preferences.HasKey(key) ? GetStringArray(key) : Enumerable.Repeat(defaultValue, defaultSize).ToArray();

    public static string[] GetStringArray(string key)
    {
        if (!Preferences.HasKey(key))
            return [];
        var packed = Preferences.GetString(key);
        // Base64 has no "|", so the first one ends the header even when the strings contain more
        // of them. Without any, IndexOf gives -1 and at becomes 0.
        var at = packed.IndexOf('|') + 1;
        if (at == 0 || Unpacked(packed[..(at - 1)]) is not { Length: > 0 } header)
            return Corrupt<string>(key);
        if (header[0] != StringArray)
        {
            Log.Error($"{key} is not a string array");
            return [];
        }

        var values = new string[header.Length - 1];
        for (var i = 0; i < values.Length; i++)
        {
            // A length that reaches past the text makes the whole array corrupt, so no half-filled
            // array gets out.
            var end = at + header[i + 1];
            if (end > packed.Length)
                return Corrupt<string>(key);
            values[i] = packed[at..end];
            at = end;
        }
        return values;
    }

    /// <summary>Base64 of the kind and four bytes an element, the least significant first.</summary>
    public static bool SetIntArray(string key, IReadOnlyCollection<int> values)
    {
        var bytes = new byte[1 + values.Count * sizeof(int)];
        bytes[0] = Int32Array;
        var at = 1;
        foreach (var value in values)
        {
            BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan(at), value);
            at += sizeof(int);
        }
        Preferences.SetString(key, Convert.ToBase64String(bytes));
        return true;
    }

    public static int[] GetIntArray(string key)
    {
        if (!Preferences.HasKey(key))
            return [];
        var bytes = Unpacked(Preferences.GetString(key));
        // One kind byte plus four per element leaves a remainder of 1: an empty array has 1 byte,
        // two ints have 9. This also turns away the empty result of Unpacked before bytes[0] is
        // read.
        if (bytes.Length % sizeof(int) != 1)
            return Corrupt<int>(key);
        if (bytes[0] != Int32Array)
        {
            Log.Error($"{key} is not a {nameof(Int32)} array");
            return [];
        }

        var values = new int[bytes.Length / sizeof(int)];
        for (var i = 0; i < values.Length; i++)
            values[i] = BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(1 + i * sizeof(int)));
        return values;
    }

    /// <summary>Empty when the text is no Base64.</summary>
    static byte[] Unpacked(string text)
    {
        var bytes = new byte[text.Length];
        return Convert.TryFromBase64String(text, bytes, out var length) ? bytes[..length] : [];
    }

    static T[] Corrupt<T>(string key)
    {
        Log.Error($"Corrupt preference file for {key}");
        return [];
    }
}
