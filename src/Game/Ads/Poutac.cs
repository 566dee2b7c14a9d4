namespace App.Ads;

/// <summary>
/// Shows the makers' other games one after the other. One that was clicked opens in the player's browser and never comes back; where it
/// stopped, the next start goes on.
/// </summary>
public sealed class Poutac : Component
{
    const float SecondsEach = 7, SecondsToStay = 1, SecondsToFirst = 0.2f, SecondsToGo = 1;

    /// <summary>
    /// What is saved: whether it has run before; something of old versions; whether a picture has stood for a while; the place of the
    /// last one; and a count of starts that nobody reads.
    /// </summary>
    const string FirstRun = "Updateee", Legacy = "Updatess", HasStood = "poutac", Shown = "index", Starts = "indexNahoda";

    const int StartsCounted = 3;

    /// <summary>One a game; those that were clicked are taken out.</summary>
    public List<SceneObject?> poutac = [];

    /// <summary>What the shop calls them, in the same order.</summary>
    public List<string> ID_hry = [];

    /// <summary>The page of a game in a shop, without the id at its end.</summary>
    public string shop = "", tizenShop = "";

    /// <summary>Lies beside the game, and takes the place of the shop.</summary>
    public string ownPage = "";

    /// <summary>For the shop of that name: the first shows nothing by itself and hears no key, the other has its own pages.</summary>
    public bool amazon, tizen;

    /// <summary>Goes on only by the key.</summary>
    public bool automatika;

    SaveEntities? saves;

    /// <summary>The one that is seen now.</summary>
    public int Index { get; private set; }

    bool IsOver => !poutac.Exists(static game => game.Exists());

    protected override void OnCreated()
    {
        saves = ServiceLocator.Get<SaveEntities>();
        if (AdsUtils.IsBuyedNoAds(saves))
        {
            Object.Destroy();
            return;
        }
        Find<Button>().OrNull()?.AddClickListener(Odkliknuto);
        if (amazon || automatika)
            return;
        if (Preferences.GetInt(FirstRun) == 0)
            Forget();
        TakeOutClicked();
        if (IsOver)
        {
            End();
            return;
        }
        Invoke(poutacRandom, SecondsToStay);
        Index = Preferences.GetInt(HasStood) == 1 ? Next(Shown, poutac.Count) : 0;
        if (Preferences.GetInt(HasStood) == 1)
            Next(Starts, StartsCounted);
        Kontrola();
        Invoke(ShowAd, SecondsToFirst);
    }

    protected override void OnFrame()
    {
        if (Input.Pressed("Back"))
            NextReklama();
    }

    protected override void OnDisabled()
    {
        CancelInvoke(NextReklama);
        Object.Destroy();
    }

    /// <summary>The player clicks the game that he sees.</summary>
    public void Odkliknuto()
    {
        if (Index >= ID_hry.Count || IsInvoking(invisible))
            return;
        Invoke(invisible, SecondsToGo);
        Preferences.SetInt(Clicked(Index), 1);
        if (ownPage != "")
            OpenURLButton.OpenOwn(ownPage, this);
        else
            WebPage.Open((tizen ? tizenShop : shop) + Uri.EscapeDataString(ID_hry[Index]));
    }

    /// <summary>Passes over games that are gone.</summary>
    public void Kontrola()
    {
        while (Index < poutac.Count && !poutac[Index].Exists())
            Index++;
        if (Index >= poutac.Count)
            Index = 0;
        Preferences.SetInt(Shown, Index);
    }

    /// <summary>Somebody has had time to look at a picture: the next start goes on with the one after it.</summary>
    void poutacRandom() => Preferences.SetInt(HasStood, 1);

    void ShowAd()
    {
        if (AdsUtils.IsBuyedNoAds(saves))
            return;
        Invoke(NextReklama, SecondsEach);
        // Past the last one it begins again, so twice is enough to find whoever is left.
        Kontrola();
        Kontrola();
        poutac[Index].SetActiveSafe(true);
    }

    void NextReklama()
    {
        if (amazon)
            return;
        CancelInvoke(NextReklama);
        if (Index < poutac.Count)
            poutac[Index].SetActiveSafe(false);
        TakeOutClicked();
        if (IsOver)
        {
            End();
            return;
        }
        Index = Next(Shown, poutac.Count);
        ShowAd();
    }

    void invisible()
    {
        CancelInvokes();
        Object.Active = false;
    }

    void End()
    {
        Log.Info("vypnuto");
        Object.Destroy();
    }

    void Forget()
    {
        Preferences.SetInt(FirstRun, 1);
        Preferences.Delete(Legacy);
        for (var i = 0; i < poutac.Count; i++)
            Preferences.SetInt(Clicked(i), 0);
        foreach (var key in (string[])[HasStood, Shown, Starts])
            Preferences.SetInt(key, 0);
    }

    void TakeOutClicked()
    {
        for (var i = 0; i < poutac.Count; i++)
            if (Preferences.GetInt(Clicked(i)) == 1)
                poutac[i] = null;
    }

    static string Clicked(int index) => $"vypnout{index}";

    /// <summary>Counts on, and begins again at the end.</summary>
    static int Next(string key, int count)
    {
        var next = Preferences.GetInt(key) + 1;
        if (next >= count)
            next = 0;
        Preferences.SetInt(key, next);
        return next;
    }
}
