# What ./play, ./test and .ci have in common: the .NET SDK, and the system libraries and programs that a bare Linux lacks.

export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_CLI_UI_LANGUAGE=en

# Without a graphics card, Mesa draws on threads of its own, which now and then write to memory that it has already freed. The game
# is as fast without them.
export LP_NUM_THREADS=${LP_NUM_THREADS:-0}

say() { echo "$*" >&2; }

need_sdk() {
    command -v dotnet >/dev/null && return
    say "The .NET SDK 10 is missing. Get it from https://dotnet.microsoft.com/download"
    exit 1
}

# need_libraries FILE PACKAGE [FILE PACKAGE ...]: installs the packages whose library is missing, or names them and stops.
need_libraries() {
    [ "$(uname)" = Linux ] || return 0
    local known missing=()
    known=$(PATH=$PATH:/usr/sbin:/sbin ldconfig -p 2>/dev/null) || return 0
    while [ $# -gt 0 ]; do
        [[ $known == *"$1"* ]] || missing+=("$2")
        shift 2
    done
    [ ${#missing[@]} = 0 ] || install_packages "${missing[@]}"
}

# need_programs COMMAND PACKAGE [COMMAND PACKAGE ...]: the same for programs.
need_programs() {
    local missing=()
    while [ $# -gt 0 ]; do
        command -v "$1" >/dev/null || missing+=("$2")
        shift 2
    done
    [ ${#missing[@]} = 0 ] || install_packages "${missing[@]}"
}

install_packages() {
    local missing=("$@") as_root=()
    [ "$(id -u)" = 0 ] || as_root=(sudo -n)
    if command -v apt-get >/dev/null && "${as_root[@]}" true 2>/dev/null; then
        say "Installing ${missing[*]} ..."
        "${as_root[@]}" apt-get install -y --no-install-recommends "${missing[@]}" >/dev/null 2>&1 && return
        "${as_root[@]}" apt-get update >/dev/null 2>&1 || true
        "${as_root[@]}" apt-get install -y --no-install-recommends "${missing[@]}" >/dev/null 2>&1 && return
    fi
    say "Please install these packages first (names as in Debian and Ubuntu): ${missing[*]}"
    exit 1
}
