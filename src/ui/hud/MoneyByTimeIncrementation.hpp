#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/reflection/Reflection.hpp"

#include <functional>

namespace Ui {

struct MoneyByTimeIncrementationConfig {
    float Time = 0.5f; // seconds
    engine::Curve Curve{{{0, 0}, {1, 1}}};
};
BOOST_DESCRIBE_STRUCT(MoneyByTimeIncrementationConfig, (), (Time, Curve))

// Rolls a number from its old value to its new one.
class MoneyByTimeIncrementation final : public engine::Object {
public:
    using ShowValue = std::function<void(std::int64_t)>;

    MoneyByTimeIncrementation(const MoneyByTimeIncrementationConfig& config, ShowValue text)
        : _config(config),
          _text(std::move(text)) {}
    ~MoneyByTimeIncrementation() override { Cleanup(); }

    // The first number shown is already a new one. Ends quietly when another count takes over.
    engine::Task<> ChangeRewardTextAnimated(std::int64_t from, std::int64_t to);
    void SetMoney(std::int64_t value) { _text(value); }
    void Cleanup() { _count.Kill(); }

private:
    const MoneyByTimeIncrementationConfig _config;
    const ShowValue _text;
    engine::Tween _count;
};

}
