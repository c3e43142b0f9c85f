#pragma once

#include "engine/base/TypeName.hpp"
#include "logging/Logger.hpp"

#include <concepts>
#include <exception>
#include <fmt/core.h>

// Every diagnostic line of the game goes through one of these categories: Log::Gameplay::Warn("No gift for
// day {}", day). A line below its category's level costs one comparison. A text without values is written as
// it is, braces included.
namespace Log {

template <class Category>
class LogCategory {
public:
    template <class... Values>
    static void Verbose(fmt::format_string<Values...> text, Values&&... values) {
        if (IsEnabled(Logging::LogLevel::Verbose))
            Logger().Log(Logging::LogLevel::Verbose, fmt::vformat(text, fmt::make_format_args(values...)));
    }
    template <class... Values>
    static void Debug(fmt::format_string<Values...> text, Values&&... values) {
        if (IsEnabled(Logging::LogLevel::Debug))
            Logger().Log(Logging::LogLevel::Debug, fmt::vformat(text, fmt::make_format_args(values...)));
    }
    template <class... Values>
    static void Info(fmt::format_string<Values...> text, Values&&... values) {
        if (IsEnabled(Logging::LogLevel::Info))
            Logger().Log(Logging::LogLevel::Info, fmt::vformat(text, fmt::make_format_args(values...)));
    }
    template <class... Values>
    static void Warn(fmt::format_string<Values...> text, Values&&... values) {
        if (IsEnabled(Logging::LogLevel::Warn))
            Logger().Log(Logging::LogLevel::Warn, fmt::vformat(text, fmt::make_format_args(values...)));
    }
    template <class... Values>
        requires(!(std::derived_from<std::remove_cvref_t<Values>, std::exception> || ...))
    static void Error(fmt::format_string<Values...> text, Values&&... values) {
        if (IsEnabled(Logging::LogLevel::Error))
            Logger().Log(Logging::LogLevel::Error, fmt::vformat(text, fmt::make_format_args(values...)));
    }
    static void Verbose(std::string_view text) { Write(Logging::LogLevel::Verbose, text); }
    static void Debug(std::string_view text) { Write(Logging::LogLevel::Debug, text); }
    static void Info(std::string_view text) { Write(Logging::LogLevel::Info, text); }
    static void Warn(std::string_view text) { Write(Logging::LogLevel::Warn, text); }
    static void Error(std::string_view text) { Write(Logging::LogLevel::Error, text); }
    static void Error(std::string_view text, const std::exception& error) {
        WriteWith(Logging::LogLevel::Error, text, error);
    }
    static void Fatal(const std::exception& error) { WriteWith(Logging::LogLevel::Fatal, "", error); }

    static bool IsEnabled(Logging::LogLevel level) { return level >= Logger().MinLogLevel(); }
    static Logging::LogLevel LogLevel() { return Logger().MinLogLevel(); }
    static std::string_view CategoryName() { return engine::TypeName<Category>(); }

private:
    static Logging::ILogger& Logger() {
        static Logging::ILogger& logger = Logging::LoggerFactory::CreateLogger(CategoryName());
        return logger;
    }
    static void Write(Logging::LogLevel level, std::string_view text) {
        if (IsEnabled(level))
            Logger().Log(level, text);
    }
    static void WriteWith(Logging::LogLevel level, std::string_view text, const std::exception& error) {
        if (IsEnabled(level))
            Logger().Log(level, fmt::format("{} {}: {}", text, engine::TypeNameOf(error), error.what()));
    }
};

struct Engine : LogCategory<Engine> {};
struct Editor : LogCategory<Editor> {};
struct Rewards : LogCategory<Rewards> {};
struct Gameplay : LogCategory<Gameplay> {};
struct Sounds : LogCategory<Sounds> {};
struct Assets : LogCategory<Assets> {};
struct Ads : LogCategory<Ads> {};
struct Vibration : LogCategory<Vibration> {};
struct Audio : LogCategory<Audio> {};
struct Network : LogCategory<Network> {};
struct Analytics : LogCategory<Analytics> {};
struct Config : LogCategory<Config> {};
struct LocalSave : LogCategory<LocalSave> {};
struct Deck : LogCategory<Deck> {};
struct Biomes : LogCategory<Biomes> {};
struct Tutorial : LogCategory<Tutorial> {};
struct BuildMeta : LogCategory<BuildMeta> {};
struct KingdomAdvancement : LogCategory<KingdomAdvancement> {};
struct GlobalEvent : LogCategory<GlobalEvent> {};
struct Tournament : LogCategory<Tournament> {};
struct Collectable : LogCategory<Collectable> {};
struct HunterLeague : LogCategory<HunterLeague> {};
struct EventBar : LogCategory<EventBar> {};
struct Booster : LogCategory<Booster> {};
struct Bots : LogCategory<Bots> {};
struct RewardCalendar : LogCategory<RewardCalendar> {};
struct Plinko : LogCategory<Plinko> {};
struct MagicNumber : LogCategory<MagicNumber> {};
struct Achievements : LogCategory<Achievements> {};
struct AutoBattle : LogCategory<AutoBattle> {};
struct KingdomBoom : LogCategory<KingdomBoom> {};
struct MiniSlot : LogCategory<MiniSlot> {};
struct Balance : LogCategory<Balance> {};
struct Shop : LogCategory<Shop> {};
struct Offer : LogCategory<Offer> {};
struct MoveMeta : LogCategory<MoveMeta> {};
struct Authorization : LogCategory<Authorization> {};

}
