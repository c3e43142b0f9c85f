#pragma once

#include "engine/reflection/Reflection.hpp"

#include <memory>
#include <string>

namespace engine {

// The tunables of a feature: a described record, read from content/config/ADDRESS.json at its first use and
// then shared by all who name the same file:
//     Config<GiftConfig> _config{"gifts"};  ...  _config->CooldownHours
// What a file leaves out keeps the record's own value. Its mistakes are logged with file and line.
class ConfigFile {
public:
    static std::shared_ptr<const void> Load(const std::string& address, const Type& type,
                                            std::shared_ptr<void> (*make)());
    // Hands out another value from now on, for tests.
    static void Replace(const std::string& address, const Type& type, std::shared_ptr<const void> value);
    // Forgets all that was loaded or replaced.
    static void Clear();
    // One line a mistake: "config/gifts.json:3: there is no member Colour".
    static std::vector<std::string> Check(const std::string& address, const Type& type, void* value);
};

template <class T>
class Config {
public:
    Config() = default;
    explicit Config(std::string address) : _address(std::move(address)) {}

    const std::string& Address() const { return _address; }
    explicit operator bool() const { return !_address.empty(); }
    const T& operator*() const {
        if (!_value)
            _value = std::static_pointer_cast<const T>(ConfigFile::Load(
                _address, TypeOf<T>(), []() -> std::shared_ptr<void> { return std::make_shared<T>(); }));
        return *_value;
    }
    const T* operator->() const { return &**this; }

    static void Replace(const std::string& address, T value) {
        ConfigFile::Replace(address, TypeOf<T>(), std::make_shared<const T>(std::move(value)));
    }

private:
    std::string _address;
    mutable std::shared_ptr<const T> _value;
};

// A configuration can name another one by its address.
template <class T>
struct TextForm<Config<T>> {
    static std::string ToText(const Config<T>& config) { return config.Address(); }
    static bool FromText(Config<T>& config, std::string_view address) {
        config = Config<T>(std::string(address));
        return true;
    }
};

}
