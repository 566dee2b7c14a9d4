using System.Diagnostics;

namespace Platform;

/// <summary>
/// What is thrown while a picture is made costs that picture, not the game. Only when none has come about for seconds is there no
/// playing on.
/// </summary>
sealed class LostPictures
{
    const double MostSeconds = 4;

    /// <summary>Where it was thrown. The same fault comes back with every picture.</summary>
    readonly HashSet<string> told = [];

    /// <summary>The first since the last whole picture.</summary>
    long? first;

    public bool AreTooMany { get; private set; }

    public void Add(Exception fault)
    {
        if (told.Add(fault.StackTrace ?? fault.Message))
            Log.Exception(fault, "A picture is lost");
        first ??= Stopwatch.GetTimestamp();
        AreTooMany = Stopwatch.GetElapsedTime(first.Value).TotalSeconds > MostSeconds;
    }

    public void Forget() => first = null;
}
