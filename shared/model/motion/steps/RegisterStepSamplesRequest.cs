/*
 * Carries a batch of step samples to the cloud function, with the session ticket that validation
 * requires.
 */
using System.ComponentModel.DataAnnotations;
using System.Diagnostics.CodeAnalysis;

namespace OskelShared.Package.Model.Motion;

public class RegisterStepSamplesRequest : BaseJsonObject
{
    [Secret]
    [Required(ErrorMessage = "InvalidSessionTicket|Invalid session ticket.")]
    public string? SessionTicket { get; set; }

    /// <summary>
    /// When unset or set to null, the first read creates and keeps an empty list, so callers can
    /// add to it directly.
    /// </summary>
    [AllowNull]
    public List<StepCountSample> Samples { get => field ??= []; set; }
}
