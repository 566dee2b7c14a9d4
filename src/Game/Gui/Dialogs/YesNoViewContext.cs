namespace App.GUI;

public sealed class YesNoViewContext : DialogContextBase<YesNoViewContext>;
