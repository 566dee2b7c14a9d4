namespace App.GUI;

/// <summary>Gives a dog the name that was typed.</summary>
public sealed class DogRenameViewController : BaseController<DogRenameView, IDogRenameContext>
{
    protected override void OnInitialize() => view.Close = name =>
    {
        context.OrNull()?.Name = name;
        viewsManager.BackNestedView();
    };

    protected override void OnShow(bool resume) => view.initialName.Value = context.OrNull()?.Name ?? "";
}
