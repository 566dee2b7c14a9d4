namespace App.Save;

public sealed record GunData(GunType Type, GunSaveEntity SaveEntity);
