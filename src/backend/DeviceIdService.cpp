#include "backend/DeviceIdService.hpp"

#include "engine/storage/Preferences.hpp"
#include "logging/Log.hpp"

#include <random>

namespace BackEnd {

namespace {

const std::string preferenceKey = "DeviceUniqueIdentifier";

std::string NewGuid() {
    std::random_device device;
    const auto four = [&] { return device() & 0xFFFF; };
    return fmt::format("{:08x}-{:04x}-4{:03x}-{:04x}-{:08x}{:04x}", device(), four(), four() & 0xFFF,
                       (four() & 0x3FFF) | 0x8000, device(), four());
}

}

std::string DeviceIdService::GetId() {
    auto id = engine::Preferences::Get(preferenceKey);
    if (!id) {
        id = NewGuid();
        engine::Preferences::Set(preferenceKey, *id); // on disk before anybody can log in with it
    }
    Log::Authorization::Info("The device identifier was resolved");
    return *id;
}

}
