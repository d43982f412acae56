namespace Korvan.Game;

/// <summary>One thing that the pilot carried: a picture and a name.</summary>
public sealed record LoadoutEntry(UiGroup Group, Image Picture, _Sc_LoadTextlanguage Name, Entity Lock)
{
    public void Show(string key, Sprite? picture, bool isLocked = false)
    {
        Name.setText(key);
        Picture.Sprite = picture;
        Picture.Enabled = picture != null;
        Lock.Active = isLocked;
        Group.Alpha = isLocked ? 0.5f : 1;
    }
}
