#pragma once

#include "engine/base/Event.hpp"

namespace Foundation {

// A value that others read and follow, but only its owner sets.
template <class T>
class IReadonlyProperty {
public:
    using Handler = std::function<void(const T&)>;

    virtual ~IReadonlyProperty() = default;
    virtual const T& Value() const = 0;
    operator const T&() const { return Value(); }
    virtual engine::Subscription OnValueChanged(Handler handler) = 0;
};

template <class T>
class IProperty : public IReadonlyProperty<T> {
public:
    virtual void SetValue(T value) = 0;
};

// Tells everyone who follows it of each assignment, also when the value is the same as before. The new value
// is in place before the first of them hears of it.
template <class T>
class NotifiedProperty final : public IProperty<T> {
public:
    NotifiedProperty() = default;
    explicit NotifiedProperty(T value) : _value(std::move(value)) {}

    const T& Value() const override { return _value; }
    void SetValue(T value) override {
        _value = std::move(value);
        _changed.Raise(_value);
    }

    engine::Subscription OnValueChanged(typename IReadonlyProperty<T>::Handler handler) override {
        return _changed.Subscribe(std::move(handler));
    }
    void CleanUp() { _changed.Clear(); }

private:
    T _value{};
    engine::Event<const T&> _changed;
};

}
