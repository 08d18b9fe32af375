@echo off
rem Starts the game, and builds it first when its code has changed. "play ritsurin_day" opens that scene instead of the first.
setlocal
set game=%~dp0artifacts\game
set DOTNET_NOLOGO=1
set DOTNET_CLI_TELEMETRY_OPTOUT=1

where dotnet >nul 2>nul || (echo The .NET SDK 10 is missing. Get it from https://dotnet.microsoft.com/download& exit /b 1)

set code=& set built=
for /f %%i in ('powershell -NoProfile -ExecutionPolicy Bypass -File "%~dp0tools\code-state.ps1"') do set code=%%i
if exist "%game%\code" set /p built=<"%game%\code"
if "%code%"=="%built%" goto start

echo Building the game ...
if exist "%game%\code" del "%game%\code"
dotnet publish "%~dp0src\Vorsk" -c Release -o "%game%" --artifacts-path "%~dp0artifacts\build" --use-current-runtime --self-contained false -p:PublishReadyToRun=true --nologo -v q -clp:ErrorsOnly || exit /b 1
>"%game%\code" echo %code%

:start
dotnet "%game%\Kotonoha.dll" %*
