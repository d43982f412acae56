namespace Korvan.Engine;

/// <summary>What the game and the program around it tell each other.</summary>
public static class App
{
    private const int FullFrameRate = 60;

    public static string Version { get; } = typeof(App).Assembly.GetName().Version!.ToString(3);

    /// <summary>The folder for saves and preferences. It may not exist yet.</summary>
    public static string DataFolder => World.Current.DataFolder;

    /// <summary>Whether the game was started with the developer tools.</summary>
    public static ref bool IsDeveloper => ref State.IsDeveloper;

    /// <summary>Logic frames a second, whatever the display does.</summary>
    public static ref int FrameRate => ref State.FrameRate;

    /// <summary>How many frames at the full rate each one stands for. What is told in frames takes as long at any rate by it.</summary>
    public static float FullFrames => (float)FullFrameRate / FrameRate;

    /// <summary>The user's language as a tag such as "en", "fr-CA" or "zh-TW".</summary>
    public static ref string SystemLanguage => ref State.SystemLanguage;

    /// <summary>Set by the platform: shows a web page in the user's browser.</summary>
    public static ref Action<Uri>? Browser => ref State.Browser;

    /// <summary>Set by the platform: returns when what it prepares in the background is ready.</summary>
    public static ref Action? FinishWork => ref State.FinishWork;

    /// <summary>Raised by <see cref="Settle"/>.</summary>
    public static event Action? Settling
    {
        add => State.Settling += value;
        remove => State.Settling -= value;
    }

    /// <summary>Raised with true by <see cref="BeginLoad"/>, and with false once <see cref="Settle"/> is done.</summary>
    public static event Action<bool>? LoadingChanged
    {
        add => State.LoadingChanged += value;
        remove => State.LoadingChanged -= value;
    }

    public static bool QuitRequested => State.QuitRequested;

    /// <summary>Set by the platform; a change raises the components' background or foreground hook.</summary>
    public static bool InBackground
    {
        get => State.InBackground;
        set
        {
            if (State.InBackground == value)
                return;
            State.InBackground = value;
            World.Current.Broadcast(value ? Hook.AppBackground : Hook.AppForeground);
        }
    }

    private static Values State => World.Service<Values>();

    /// <summary>Tells the platform that long stalls may come, from now until <see cref="Settle"/>.</summary>
    public static void BeginLoad() => State.LoadingChanged?.Invoke(true);

    /// <summary>Tells the platform that a new place is built and still hidden, so that a pause to tidy up will not be felt.</summary>
    public static void Settle()
    {
        State.Settling?.Invoke();
        State.LoadingChanged?.Invoke(false);
    }

    /// <summary>Waits for what the platform still prepares in the background, so that play is not interrupted by it.</summary>
    public static void GetReadyToPlay() => State.FinishWork?.Invoke();

    /// <summary>Asks the host to close the game after this frame.</summary>
    public static void Quit() => State.QuitRequested = true;

    /// <summary>Opens an http or https address. Anything else is ignored.</summary>
    public static void OpenWebPage(string? address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https")
            Browser?.Invoke(uri);
    }

    /// <summary>The app's settings in one world.</summary>
    private sealed class Values : Service
    {
        public bool IsDeveloper;
        public int FrameRate = FullFrameRate;
        public string SystemLanguage = "en";
        public Action<Uri>? Browser;
        public Action? Settling;
        public Action<bool>? LoadingChanged;
        public Action? FinishWork;
        public bool QuitRequested;
        public bool InBackground;
    }
}
