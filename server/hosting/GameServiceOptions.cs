using System.Net;

namespace Trailvex.Server;

public sealed record GameServiceOptions
{
    /// <summary>Port 0 reuses the port of the last start if it is free, and otherwise takes any free one.</summary>
    public IPEndPoint Listen { get; init; } = new(IPAddress.Loopback, 0);

    /// <summary>The folder of the database and the mail files.</summary>
    public required string DataFolder { get; init; }

    public string ContentFolder { get; init; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>Selects the event schedules and whether debug commands are allowed.</summary>
    public ApplicationEnvironment Environment { get; init; } = ApplicationEnvironment.Nonprod;

    /// <summary>The title that this service serves. Clients know both titles.</summary>
    public string TitleId => Environment == ApplicationEnvironment.Production ? Titles.Production : Titles.Development;

    public bool AllowDebugCommands { get; init; }

    /// <summary>The only clock of the service.</summary>
    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>Makes bots, enemies and rewards reproducible; null uses a random seed. Tickets, ids and party codes never depend on it.</summary>
    public int? Seed { get; init; }

    /// <summary>How clients reach the service, where that isn't the address that it listens on.</summary>
    public string? PublicAddress { get; init; }

    public string Version { get; init; } = typeof(GameServiceOptions).Assembly.GetName().Version!.ToString(3);

    /// <summary>The mail server; without one, mails become files.</summary>
    public MailServer? Mail { get; init; }

    /// <summary>Called on a thread-pool thread with each mail that was written to a file. For a program that hosts the service for its own player.</summary>
    public Action<Mail>? MailWritten { get; init; }

    /// <summary>The file that collects clients' telemetry events; null drops them.</summary>
    public string? TelemetryFile { get; init; }

    public ServiceLimits Limits { get; init; } = new();
}
