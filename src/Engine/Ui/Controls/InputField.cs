/*
 * Edits one line of text between two indices, caretAt and markedFrom; what lies between them is
 * the marked part, and equal indices mean that nothing is marked. Pointer events move the indices,
 * and while the field is focused each frame reads the keyboard and then places label, caret and
 * mark. Every edit goes through Replace into the text setter, which filters the value, updates the
 * label and raises ValueChanged. Focus begins on selection and ends on deselection, which raises
 * Finished.
 */
namespace Engine.Ui;

/// <summary>
/// One line of typing. It takes the keyboard while it is selected; a click chooses it and puts the caret there, and Shift with
/// the arrows, or a drag, marks a part.
/// </summary>
public sealed class InputField : Control, IDrag
{
    const float BlinkSeconds = 0.53f;

    public Label? label;

    /// <summary>Shown while the field is empty.</summary>
    public Graphic? hint;
    public Image? caret;

    /// <summary>The light behind the marked part.</summary>
    public Image? mark;

    /// <summary>Only digits, and a minus in front.</summary>
    public bool wholeNumbers;

    /// <summary>0: no limit.</summary>
    public int mostCharacters;

    /// <summary>
    /// Positions between characters, from 0 to text.Length. The caret may stand on either side of
    /// markedFrom, hence MarkStart and MarkEnd.
    /// </summary>
    int caretAt, markedFrom;
    float blinkStart;
    bool isFocused;

    [Authored]
    public string text
    {
        get;
        set
        {
            // Null becomes empty, and forbidden characters are dropped. A value that is unchanged
            // after this filtering raises nothing.
            if (!Set(ref field, Allowed(value ?? "")))
                return;
            // Both indices are pulled back into a shorter text before the listeners run.
            caretAt = Math.Min(caretAt, field.Length);
            markedFrom = Math.Min(markedFrom, field.Length);
            if (label.Exists())
                label.text = field;
            ValueChanged.Raise(field);
        }
    } = "";

    public Signal<string> ValueChanged { get; } = new();

    /// <summary>Enter was pressed, or the field left.</summary>
    public Signal<string> Finished { get; } = new();

    int MarkStart => Math.Min(caretAt, markedFrom);

    int MarkEnd => Math.Max(caretAt, markedFrom);

    public override void OnSelected()
    {
        base.OnSelected();
        // Decided once, at selection: a field that is disabled then gets no keyboard, and raises
        // no Finished when it is left.
        isFocused = IsInteractable;
        MoveCaret(text.Length);
        // Marks the whole text, so that the first character typed replaces it.
        markedFrom = 0;
    }

    public override void OnDeselected()
    {
        base.OnDeselected();
        if (!isFocused)
            return;
        isFocused = false;
        Finished.Raise(text);
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        markedFrom = MoveCaret(IndexAt(pointer.Position));
        base.OnPointerDown(pointer);
    }

    public void OnDrag(PointerEvent pointer) => MoveCaret(IndexAt(pointer.Position));

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Brings over a text that was set before the label was assigned.
        if (label.Exists())
            label.text = text;
    }

    protected override void OnDisabled()
    {
        // Cleared before the base call, which may deselect the field; OnDeselected then returns
        // early and Finished is not raised.
        isFocused = false;
        base.OnDisabled();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (isFocused)
            ReadKeyboard();
        Show();
    }

    void ReadKeyboard()
    {
        for (var i = 0; i < Input.Typed.Count; i++)
            Type(Input.Typed[i]);
        // Without a mark this removes the character after the caret; at the end of the text the
        // range is empty and nothing changes.
        if (Input.Pressed(Key.Delete))
            Replace(MarkStart, MarkEnd > MarkStart ? MarkEnd : Math.Min(text.Length, caretAt + 1), "");

        var marks = Input.Held(Key.LeftShift) || Input.Held(Key.RightShift);
        // -1 stands for no movement key. With Shift held markedFrom stays behind, so the mark
        // grows or shrinks with the caret.
        var target = Input.Pressed(Key.Left) ? Math.Max(0, caretAt - 1)
            : Input.Pressed(Key.Right) ? Math.Min(text.Length, caretAt + 1)
            : Input.Pressed(Key.Home) ? 0
            : Input.Pressed(Key.End) ? text.Length
            : -1;
        if (target >= 0)
        {
            MoveCaret(target);
            if (!marks)
                markedFrom = caretAt;
        }
        // Comes last, so that what was typed in the same frame is already in the text when the
        // field is left.
        if (Input.Pressed(Key.Enter) || Input.Pressed(Key.KeypadEnter))
            Selection.Select(null);
    }

    void Type(char character)
    {
        // With the caret at 3 in "abcd" and no mark, backspace replaces 2 to 3 and leaves "abd"
        // with the caret at 2.
        if (character == '\b')
            Replace(MarkEnd > MarkStart ? MarkStart : Math.Max(0, caretAt - 1), MarkEnd, "");
        else if (!char.IsControl(character))
            Replace(MarkStart, MarkEnd, character.ToString());
    }

    void Replace(int from, int to, string with)
    {
        var next = text[..from] + with + text[to..];
        // An edit that the filter would alter is refused whole. With a limit of 3, typing x after
        // the a of "abc" gives "axbc", which would be cut to "axb", so the text stays "abc".
        if (Allowed(next) != next)
            return;
        text = next;
        // The listeners have already run and may have set another text; MoveCaret clamps to the
        // length it has now.
        markedFrom = MoveCaret(from + with.Length);
    }

    string Allowed(string wanted)
    {
        // The position counts in the unfiltered text: "a-5" becomes "5", as its minus is not in
        // front.
        if (wholeNumbers)
            wanted = string.Concat(wanted.Where((character, at) => char.IsAsciiDigit(character) || character == '-' && at == 0));
        return mostCharacters > 0 && wanted.Length > mostCharacters ? wanted[..mostCharacters] : wanted;
    }

    int MoveCaret(int to)
    {
        // Restarting the blink keeps the caret visible while it moves.
        blinkStart = Time.RealNow;
        return caretAt = Math.Clamp(to, 0, text.Length);
    }

    int IndexAt(Vector2 pixel)
    {
        if (!label.Exists() || label.Rect.PointAt(pixel) is not { } point)
            return text.Length;
        var x = point.X - label.Rect.Area.Min.X;
        var index = 0;
        // The middle of each character decides: with caret positions 0, 10 and 20, x = 14 passes 5
        // but not 15 and gives index 1.
        while (index < text.Length && (label.CaretX(index) + label.CaretX(index + 1)) / 2 < x)
            index++;
        return index;
    }

    void Show()
    {
        if (hint.Exists())
            hint.Enabled = text.Length == 0;
        if (!label.Exists())
            return;
        // A long text slides so that the caret stays in view.
        const float caretWidth = 2;
        // With a width of 100 and the caret at 130 the label slides by -32; at 60 it stays at 0.
        label.Rect.Shift = new(isFocused ? Math.Min(0, label.Rect.Size.X - caretWidth - label.CaretX(caretAt)) : 0, 0);
        var isBlinkedOff = Maths.Repeat(Time.RealNow - blinkStart, BlinkSeconds * 2) > BlinkSeconds;
        ShowAt(caret, caretAt, caretAt, isFocused && !isBlinkedOff);
        ShowAt(mark, MarkStart, MarkEnd, isFocused && MarkEnd > MarkStart);
    }

    /// <summary>Both are neighbours of the label and start at the same left edge.</summary>
    void ShowAt(Image? image, int from, int to, bool isShown)
    {
        if (!image.Exists())
            return;
        image.Enabled = isShown;
        if (!isShown)
            return;
        var left = label!.CaretX(from);
        // The slide is copied as a shift, so that caret and mark follow the label while their
        // anchored position holds only the unslid place.
        image.Rect.Shift = label.Rect.Shift;
        image.Rect.anchoredPosition = image.Rect.anchoredPosition with { X = left };
        // The caret comes with from equal to to and so keeps its own width.
        if (to > from)
            image.Rect.sizeDelta = image.Rect.sizeDelta with { X = label.CaretX(to) - left };
    }
}
