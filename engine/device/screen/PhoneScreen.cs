namespace Trailvex.Engine;

/// <summary>The system UI that the phone shows above the game: dialogs, banners, ads.</summary>
internal sealed class PhoneScreen(SimulatedPhone phone)
{
    private const int AdSeconds = 5;
    private const int BannerSeconds = 4;
    private const int AboveAll = short.MaxValue;

    private SceneObject? banner;

    public bool IsGameFocused { get; set; } = true;

    /// <summary>Shows a dialog and returns the index of the chosen answer. The back key chooses the first.</summary>
    public async FrameTask<int> Ask(string title, string text, params string[] answers)
    {
        var answer = new FrameTaskSource<int>();
        var page = Open(() => Ui.Layer(
            Ui.Shape(PhoneLook.Dim).Fill(),
            Ui.Column([
                Ui.Text(Label.Escape(title), PhoneLook.Title),
                Ui.Text(Label.Escape(text), PhoneLook.Body),
                .. answers.Select((choice, i) => Choice(choice, () => answer.TrySetResult(i))),
            ]).Back(PhoneLook.Card).Padding(28, 28).Gap(16).Size(460, 0).Place(Align.Center)).Fill(), () => answer.TrySetResult(0));
        var picked = await answer.Task;
        SceneObject.Destroy(page);
        return picked;
    }

    /// <summary>Shows an ad; true when the player watched it to the end.</summary>
    public async FrameTask<bool> ShowAd()
    {
        Label time = null!;
        var closed = new FrameTaskSource();
        var page = Open(() => Ui.Layer(
            Ui.Shape(PhoneLook.Night).Fill(),
            Ui.Text("This is where an ad would be.", PhoneLook.Light).Place(Align.Center),
            Ui.Text("", PhoneLook.Light).As(out time).Place(Align.Bottom, 0, 120),
            Choice("Close", () => closed.TrySetResult()).Size(140, 64).Place(Align.TopRight, -24, -64)).Fill(), () => closed.TrySetResult());
        for (var left = AdSeconds; left > 0 && closed.IsPending; left--)
        {
            time.Text = $"Your reward in {left} s";
            await FrameTask.WhenAny(closed.Task, FrameTask.Delay(1000, DelayKind.Unscaled));
        }
        SceneObject.Destroy(page);
        return closed.IsPending;
    }

    /// <summary>Shows a notification banner, unless the player has denied notifications. It replaces the previous banner; a click closes it.</summary>
    /// <param name="icon">The asset id of a sprite.</param>
    public void ShowBanner(string title, string text, string? icon = null, Action? onClick = null)
    {
        if (phone.Permissions.GetValueOrDefault(PhonePermissions.Notifications, true))
            ShowBanner(title, text, icon, BannerSeconds, onClick);
    }

    /// <summary>Shows another app's notification, which doesn't need the game's permission.</summary>
    public void ShowOtherAppBanner(string title, string text, int seconds, Action onClick) => ShowBanner(title, text, null, seconds, onClick);

    /// <summary>Shows one line of text at the top, above the game. It doesn't block clicks.</summary>
    public void ShowToast(string text) => ShowForAWhile(BannerSeconds, () =>
        Ui.Layer(Ui.Text(Label.Escape(text), PhoneLook.Light)).Back(PhoneLook.Pill).Padding(16, 6).Size(508, 0).Place(Align.Top, 0, -4)
            .With<Element, CanvasGroup>(group => group.BlocksRaycasts = false)).Forget();

    /// <summary>Opens a page above the game. With <paramref name="back"/> it is modal and takes all input, even while the game's input is locked.</summary>
    public static SceneObject Open(Func<Element> build, Action? back = null)
    {
        var page = World.Current.Build(build).Object;
        page.Name = "Phone";
        page.AddComponent<Canvas>().SortingOrder = AboveAll;
        if (back != null)
            page.AddComponent<EventSystem>().Back = back;
        page.EnterScene(World.Current.Kept);
        return page;
    }

    public static Element<Button> Choice(string text, Action pick) =>
        Ui.Button(pick, Ui.Text(Label.Escape(text), PhoneLook.ChoiceText)).Back(PhoneLook.Choice).Size(0, 64);

    private void ShowBanner(string title, string text, string? icon, int seconds, Action? onClick)
    {
        ShowForAWhile(seconds, () =>
        {
            var texts = Ui.Column(Ui.Text(Label.Escape(title), PhoneLook.Title), Ui.Text(Label.Escape(text), PhoneLook.Body)).Gap(4).Flex();
            return Ui.Row(icon == null ? [texts] : [Ui.Image(icon).Size(64, 64), texts])
                .Back(PhoneLook.Card).Padding(24, 20).Gap(16).Size(508, 0).Place(Align.Top, 0, -48)
                .With<Element, Button>(button => button.OnClick.Bind(Click));
        }).Forget();

        void Click()
        {
            SceneObject.Destroy(banner);
            onClick?.Invoke();
        }
    }

    private async FrameTask ShowForAWhile(int seconds, Func<Element> build)
    {
        SceneObject.Destroy(banner);
        var own = banner = Open(build);
        // The banner stays until the game has focus again.
        await FrameTask.WaitUntil(() => IsGameFocused || !own.Exists());
        await FrameTask.Delay(TimeSpan.FromSeconds(seconds), DelayKind.Unscaled);
        SceneObject.Destroy(own);
    }
}
