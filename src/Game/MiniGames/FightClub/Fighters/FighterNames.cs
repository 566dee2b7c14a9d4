namespace App.Minigames;

/// <summary>Stage names. No two in the hall share one.</summary>
sealed class FighterNames
{
    const string Nobody = "Fighter";
    const int Attempts = 5;

    readonly string[] randomNames =
        Resources.Load<string>("Texts/RandomNames")!.Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries);

    readonly HashSet<int> usedNamesIds = [];

    public string Draw()
    {
        for (var attempt = 0; attempt < Attempts; attempt++)
        {
            var drawn = Chance.Range(0, randomNames.Length);
            if (usedNamesIds.Add(drawn))
                return randomNames[drawn];
        }
        return Nobody;
    }

    /// <summary>Somebody else can have it from now on.</summary>
    public void GiveBack(string name) => usedNamesIds.Remove(Array.IndexOf(randomNames, name));

    public void Forget() => usedNamesIds.Clear();
}
