namespace Content;

/// <summary>Draws for things that look different from each other and yet the same in every run.</summary>
static class Luck
{
    public static T Pick<T>(this Random random, params ReadOnlySpan<T> choice) => choice[random.Next(choice.Length)];

    public static float Between(this Random random, float from, float to) => from + (to - from) * random.NextSingle();
}
