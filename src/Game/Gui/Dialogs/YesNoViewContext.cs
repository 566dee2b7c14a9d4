namespace App.GUI;

/// <summary>A question that is answered with yes or no.</summary>
public sealed class YesNoViewContext : DialogContextBase<YesNoViewContext>;
