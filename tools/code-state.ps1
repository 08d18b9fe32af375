# For play.cmd: prints a word that changes whenever the game's code does.
$root = Split-Path $PSScriptRoot
$files = @(Get-ChildItem "$root\src" -Recurse -File) + @(Get-Item "$root\*.props", "$root\global.json") |
    Where-Object { $_.FullName -notmatch '\\(bin|obj)\\' } |
    Measure-Object LastWriteTimeUtc -Maximum
"$($files.Count)-$($files.Maximum.Ticks)"
