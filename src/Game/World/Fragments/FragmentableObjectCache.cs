namespace App.Util;

/// <summary>Lends out broken things; they come back by themselves.</summary>
public sealed class FragmentableObjectCache : Component
{
    public FragmentableObject Get(FragmentableObject template) => throw new NotImplementedException(); // open
}
