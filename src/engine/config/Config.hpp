#pragma once

#include "engine/reflection/Reflection.hpp"

#include <map>
#include <memory>
#include <string>

namespace engine {

// The tunables of a feature: a described record that names its file below content/config, read at its first
// use and then shared by all:
//     struct GiftConfig {
//         static constexpr const char* FileName = "gifts/GiftConfig";
//         int CooldownHours = 24;
//     };
//     Config<GiftConfig> _config;  ...  _config->CooldownHours
// What a file leaves out keeps the record's own value. Its mistakes are logged with file and line.
class ConfigFile {
public:
    using Make = std::shared_ptr<void> (*)();

    static std::shared_ptr<const void> Load(const std::string& address, const Type& type, Make make);
    // Hands out another value from now on, for tests.
    static void Replace(const std::string& address, const Type& type, std::shared_ptr<const void> value);
    // Forgets all that was loaded or replaced.
    static void Clear();
    // One line a mistake: "config/gifts.json:3: there is no member Colour".
    static std::vector<std::string> Check(const std::string& address, const Type& type, void* value);
    // The same for each file that a record of this program names, read or not.
    static std::map<std::string, std::vector<std::string>> CheckAll();

private:
    template <class T>
    friend class Config;
    static bool Add(const char* address, const Type& type, Make make);
};

template <class T>
class Config {
public:
    Config() {
        if constexpr (requires { T::FileName; }) {
            _address = T::FileName;
            (void)_isAdded;
        }
    }
    // For a record that several files fill.
    explicit Config(std::string address) : _address(std::move(address)) {}

    const std::string& Address() const { return _address; }
    explicit operator bool() const { return !_address.empty(); }
    const T& operator*() const {
        if (!_value)
            _value = std::static_pointer_cast<const T>(ConfigFile::Load(_address, TypeOf<T>(), &New));
        return *_value;
    }
    const T* operator->() const { return &**this; }

    static void Replace(T value) { Replace(T::FileName, std::move(value)); }
    static void Replace(const std::string& address, T value) {
        ConfigFile::Replace(address, TypeOf<T>(), std::make_shared<const T>(std::move(value)));
    }

private:
    static std::shared_ptr<void> New() { return std::make_shared<T>(); }
    // Before the program begins, for every record that some class reads.
    static inline const bool _isAdded = ConfigFile::Add(T::FileName, TypeOf<T>(), &New);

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
