#pragma once

namespace Features::Shop {

enum class ShopButtonState { NotInitialize, Price, PriceLocked, Free, FreeLocked, Claimed };

}
